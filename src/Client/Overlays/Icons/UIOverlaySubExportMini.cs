/*
 * Shows a cargo as a small tile whose visibility depends on what the player has selected or is
 * placing. SetData keeps the upgrade test and hands the rest to the base class, and
 * CheckElementVisibility joins that test with Suits, which weighs the selection.
 */
using Client.Placement;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The small tile of a factory's product or a warehouse's shelf, while the player looks around or builds.</summary>
public sealed class UIOverlaySubExportMini : UIOverlaySubTransportable
{
    private Func<bool>? _upgradingFunc;

    /// <summary>
    /// The same tile serves factories and warehouses, so the kind of place decides the source type.
    /// </summary>
    public override ElementSourceType SourceType => Facility is FacilityData ? ElementSourceType.Export : ElementSourceType.Stored;

    public static UIOverlaySubExportMini Create(Spot parent) => CreateMini(parent, new UIOverlaySubExportMini());

    public void SetData(
        Parameters.TransportableInfo cargo, SandboxDataChildFacility entity, Func<bool> visibleFunc, SubTransportableClicked onClicked,
        Func<bool>? upgradingFunc)
    {
        _upgradingFunc = upgradingFunc;
        SetData(cargo, entity, visibleFunc, displayRelatedEvent: false, onClicked);
    }

    /// <summary>
    /// An upgrading factory hides the tile; without an upgrade function the place counts as not
    /// upgrading.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        Decide(IsWanted && !IsBeingPlaced && _upgradingFunc?.Invoke() != true && Suits(data));

    /// <summary>Its own cargo is made of one of the selected.</summary>
    public bool IsRequirementRelated2(Parameters.TransportableInfo[]? selected) => selected is not null && selected.Any(Data.Requirements.ContainsKey);

    private bool Suits(UIOverlayElementVisibilityData selection)
    {
        if (selection.Type == ElementSourceType.Undefined || PlacementController.IsBuildingRoad()) return true;

        var selected = selection.SelectedTransportables;
        var isConcerned = IsRelated(selected) || IsRequirementRelated(selected);
        // Tiles that have nothing to do with the selection stay, unless the manager's setting
        // hides them.
        if (!isConcerned && !UIOverlayManager.Instance.HideMiniExportablesUponSelection) return true;

        // For other types a concerned tile hides: with an Export selection and the setting off,
        // the tile of the selected cargo goes and unrelated ones stay.
        return selection.Type switch
        {
            ElementSourceType.FacilityPlacement => isConcerned || IsRequirementRelated2(selected),
            ElementSourceType.WarehousePlacement => IsRelated(selected),
            _ => false,
        };
    }
}
