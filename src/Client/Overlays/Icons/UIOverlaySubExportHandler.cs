using Client.Cameras;
using Client.Flows;
using Client.Overlays.Elements;
using Client.Tutorial;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A tile for each cargo that a place hands out.</summary>
public abstract class UIOverlaySubExportHandler<TElement, TIcon> : CargoIconHandler<TElement, TIcon>
    where TElement : UIOverlayElementBase
    where TIcon : UIOverlaySubTransportable
{
    protected SandboxDataChildFacility Place => Overlay.FacilityNode!;

    public virtual void SelectExport(UIOverlaySubTransportable icon)
    {
        if (IconClicks.IsMapDragged || UIManager.IsPlacementActive || IconClicks.ClosesScreen()) return;
        UIOverlayManager.Instance.TransportableSelected(Overlay, icon);
    }

    protected static float Full() => 1;

    protected bool IsUpgrading() => Place is FacilityData { IsUpgrading: true };

    /// <summary>A click on a factory's tile brings the factory into view, and during the guided start closes no screen.</summary>
    protected bool TryTurnToFactory()
    {
        if (IconClicks.IsMapDragged || UIManager.IsPlacementActive) return false;
        if (!TutorialTrigger.IsActive && IconClicks.ClosesScreen()) return false;

        CameraScript.Current?.SetSafePosition(Place.Position);
        return true;
    }
}
