/*
 * Ties each look of a location row to the opposite click: a chosen row clears the location with
 * null, another sets its Entry.
 */
namespace Client.Alliances.Editing;

public sealed class UILoopListItemAllianceLocation : ChoiceRow
{
    private static UIAlliancesLocationSelector Selector => UIAlliancesDialog.Instance.LocationSelector;

    public override void Select() => Show(isSelected: true, UnselectLocation);
    public override void Unselect() => Show(isSelected: false, SelectLocation);
    public void SelectLocation() => Selector.SetLocation(Entry);
    public void UnselectLocation() => Selector.SetLocation(null);
}
