using System.Diagnostics.CodeAnalysis;
using Client.Overlays.Icons;
using Client.Views;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayShip : UIOverlayPlace<Ship>
{
    // The docks are closer together than the plates are wide (for fuel and time, and the mark of a ship that is back), so that these stand on
    // stairs, above all cargo.
    private const int MostStairs = 4;
    private const float HeightOfAStair = 60;

    public Vector3 OverlayOffset = new(0, 8, 0);

    /// <summary>Under the plate, above the cargo.</summary>
    public UiRect Stair = null!;

    private float _height;

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;
    public override bool ContinuousUpdatePosition => true;

    protected override bool HidesWithoutContext => true;

    public override bool HasContext() => IsSelected || HasPartWithContext;
    public override void PlaySelectSound() { }
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.Ship;

    public override void Refresh()
    {
        base.Refresh();
        foreach (var part in OverlaySubElements) (part as UIOverlaySubRequestHandlerShip)?.RefreshRequests();
    }

    /// <summary>Takes on board what the voyage still needs.</summary>
    public void OnFuelClicked()
    {
        var ship = OverlayData.Data;
        var missing = ship.FuelRequirement - ship.CurrentFuel;
        if (missing <= 0) return;

        Play(UIAudioTypes.ShipRefuel);
        ship.Sandbox.SendEvent.ShipRefuel(ship, missing);
    }

    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() => [];

    protected override void OnFrame()
    {
        var height = MeasureStair();
        if (height == _height) return;

        _height = height;
        Stair.High(height).SetActive(height > 0);
    }

    private static bool HasPlate([NotNullWhen(true)] ShipData? ship) => ship is { ShowRefuel: true } or { Voyage.IsStarted: true };
    private static bool HasCargoRow(ShipData? ship) => ship?.Requests.Exists(static request => request.RemainingCount > 0) == true;

    /// <summary>From left to right, and from the ground again after a few ships.</summary>
    private float MeasureStair()
    {
        var ship = OverlayData.Data;
        if (!HasPlate(ship) || ship.Seaport is not { } port) return 0;

        var stairs = port.DockedShips.Count(other => HasPlate(other) && other.GetClientScript()?.WorldPosition.X < OverlayData.WorldPosition.X) % MostStairs;
        var ground = !HasCargoRow(ship) && Array.Exists(port.DockedShips, HasCargoRow) ? Bubble.Size : 0;
        return ground + stairs * HeightOfAStair;
    }
}
