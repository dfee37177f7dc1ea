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
    // The docks are closer together than the plates for fuel and time are wide, so that these stand on stairs.
    private const int MostStairs = 4;
    private const float HeightOfAStair = 60;

    public Vector3 OverlayOffset = new(0, 8, 0);

    /// <summary>Under the plate, above the cargo.</summary>
    public UiRect Stair = null!;

    private int _stairs;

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
        var stairs = CountStairs();
        if (stairs == _stairs) return;

        _stairs = stairs;
        Stair.High(stairs * HeightOfAStair).SetActive(stairs > 0);
    }

    private static bool HasPlate([NotNullWhen(true)] ShipData? ship) => ship is { ShowRefuel: true } or { Voyage: { IsStarted: true, IsCompleted: false } };

    /// <summary>From left to right, and from the ground again after a few ships.</summary>
    private int CountStairs()
    {
        var ship = OverlayData.Data;
        if (!HasPlate(ship) || ship.Seaport is not { } port) return 0;
        return port.DockedShips.Count(other => HasPlate(other) && other.GetClientScript()?.WorldPosition.X < OverlayData.WorldPosition.X) % MostStairs;
    }
}
