/*
 * Offers the regions in a sheet, supplying only their names and the list, while ChoiceSelector
 * filters, marks and confirms.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

public sealed class UIAlliancesLocationSelector : ChoiceSelector
{
    public RowList<ChoiceRow> LocationLoopListView = null!;

    protected override RowList<ChoiceRow> Choices => LocationLoopListView;
    protected override List<Parameters.IDTranslation> Entries => AllianceInfo.AllRegionsTranslations;

    /// <summary>
    /// A null location clears the choice, which makes UpdateConfirmButton refuse the key.
    /// </summary>
    public void SetLocation(Parameters.IDTranslation? location) => Choose(location);

    public static UIAlliancesLocationSelector Create(Spot parent)
    {
        var selector = CreateSheet(parent, new UIAlliancesLocationSelector(), "General/LOCATION_TEXT", "Earth", isQuestion: true);
        // Choices gives null until this is set.
        selector.LocationLoopListView = selector.Furnish(ChoiceRow.Create<UILoopListItemAllianceLocation>);
        return selector;
    }
}
