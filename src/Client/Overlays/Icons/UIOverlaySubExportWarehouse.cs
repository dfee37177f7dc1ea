/*
 * Shows one shelf of a warehouse as a tile with its stock, a rim and a key that empties it after a
 * confirmation. SetData binds the shelf and arms the key, and CheckElementVisibility then updates
 * the rim and the key for the current selection. Status is derived from the bound cargo at each
 * read, and GetOwnFacts turns it, the stock and the selection into the facts that visibility is
 * judged by. Confirming runs ClearTransportableFromStorage.
 */
using Client.Interface.Controls;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>A shelf of a warehouse, with the key that clears it.</summary>
public sealed class UIOverlaySubExportWarehouse : UIOverlaySubExport
{
    public Tone NormalColorKey = Tone.Green;
    public ClearConfirmElement RemoveConfirmElement = null!;

    public enum StoredStatus { Unset, Ok, Empty }

    /// <summary>
    /// The binding is tested first, so Data is looked at only on a bound tile; the empty
    /// placeholder cargo then marks a free shelf.
    /// </summary>
    public StoredStatus Status =>
        !IsBound ? StoredStatus.Unset : Data == HardCodedTransportable.EmptyTransportable ? StoredStatus.Empty : StoredStatus.Ok;
    public override TargetType Type => TargetType.Warehouse;
    public override ElementSourceType SourceType => ElementSourceType.Stored;

    /// <summary>Here raw goods run out too.</summary>
    public override bool IsCountVisible => IsVisible && Status == StoredStatus.Ok;

    private protected override IconFilter Filter => IconFilter.Shelf;

    public static UIOverlaySubExportWarehouse Create(Spot parent)
    {
        var icon = new UIOverlaySubExportWarehouse();
        icon.Look = CreateTile(parent, icon);
        icon.RemoveConfirmElement = ClearConfirmElement.Create(icon).At(Alignment.UpperLeft, -8, -20).Hidden();
        return icon;
    }

    public override void SetData(
        Parameters.TransportableInfo? data, SandboxDataChildFacility? facility, Func<int>? countFunc, Func<bool>? visibleFunc,
        Func<float>? fillFunc, SubTransportableClicked? onClicked)
    {
        // binding takes back a first click, which is right only when the shelf holds something else now
        if (data != Data || !RemoveConfirmElement.HasAction)
        {
            // This must come before the base call, which takes over the new cargo; afterwards the
            // comparison with Data could no longer see a change.
            RemoveConfirmElement.SetElement(ClearTransportableFromStorage, "General/WAREHOUSE_SLOT_CONFIRM_CLEAR_TEXT", isWorld: true);
            RemoveConfirmElement.Hide();
        }
        base.SetData(data, facility, countFunc, visibleFunc, fillFunc, onClicked);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckElementVisibility(data);
        UpdateFill();
        UpdateRemoveButton(data.Type);
    }

    /// <summary>
    /// Free and unbound shelves pass null instead of a tone.
    /// </summary>
    public override void UpdateFill() => PaintRim(Status == StoredStatus.Ok ? NormalColorKey : null);
    public override void UpdateActiveAnimation() => ShowActivity();

    /// <summary>The warehouse takes a selected cargo, but none of its shelves stands for that.</summary>
    public bool HasRelatedExport(UIOverlayElementVisibilityData selection) =>
        selection.SelectedTransportables is { } selected && (Facility as WarehouseData)?.AvailableExports(selection) is { } shelves
        && selected.Except(shelves).Intersect(Facility.Exports).Any();

    /// <summary>
    /// The three types form one pattern, so the tile must be wanted and no placeholder for each of
    /// them.
    /// </summary>
    public void UpdateRemoveButton(ElementSourceType type) => RemoveConfirmElement.Toggle(
        IsWanted && !IsPlaceholder && type is ElementSourceType.Warehouse or ElementSourceType.Stored or ElementSourceType.StoredEmpty);

    public void ClearTransportableFromStorage()
    {
        // The event names the cargo that the tile holds at this moment, so it is sent before the
        // refresh and the new selection.
        if (Facility is WarehouseData warehouse) warehouse.Sandbox.SendEvent.WarehouseClear(warehouse, Data);
        Refresh();
        // the shelf is free now, and the warehouse perhaps free to move
        UIOverlayManager.Instance.Select(Overlay, playSound: false);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ClearWarehouse);
    }

    private protected override IconFacts GetOwnFacts(UIOverlayElementVisibilityData selection)
    {
        var facts = IconFacts.None;
        // Only the first selected cargo counts: with A and B selected, the shelf of B doesn't get
        // this fact.
        if (selection.SelectedTransportables is [var first, ..] && first == Data) facts |= IconFacts.First;
        if (VehicleCount > 0 || ItemCount > 0) facts |= IconFacts.Busy;
        if (Status != StoredStatus.Empty) return facts;

        // With A and B selected, a shelf for A only and both among the exports, B is left over and
        // the free shelf gets FreeSlot. If A were the only one selected, nothing would be left and
        // it would get just Empty.
        var hasRoom = selection.Type == ElementSourceType.Export && HasRelatedExport(selection);
        return facts | IconFacts.Empty | (hasRoom ? IconFacts.FreeSlot : IconFacts.None);
    }
}
