using Client.Overlays.Icons;
using Client.Views.Harbour;
using Simulation.Configuration;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayShip : UIOverlayPlace<Ship>
{
    public Vector3 OverlayOffset = new(0, 8, 0);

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
}
