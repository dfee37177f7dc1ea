/*
 * Fits the shared request bubble to a ship's cargo, with an instant price factor of one.
 */
using Client.Widgets;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The cargo that a ship is to carry.</summary>
public sealed class UIOverlaySubRequestShip : UIOverlaySubRequest
{
    public override ElementSourceType SourceType => ElementSourceType.RequestShip;

    /// <summary>
    /// Closes as soon as the cargo is complete, without waiting for it to be collected.
    /// </summary>
    protected override bool IsOpen => !Request.IsCompleted;
    protected override float InstantCostMultiplier => 1;
    private protected override IconFilter OwnFilter => IconFilter.OwnShipRequest;

    public static UIOverlaySubRequestShip Create(Spot parent) => Create(parent, new UIOverlaySubRequestShip());
}
