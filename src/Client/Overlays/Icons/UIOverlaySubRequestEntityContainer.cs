/*
 * Fits the shared request bubble to the ruin: it sets when the bubble is open, how its instant
 * price is scaled and who is offered that price.
 */
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Players;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The cargo that the ruin needs.</summary>
public sealed class UIOverlaySubRequestEntityContainer : UIOverlaySubRequest
{
    public override ElementSourceType SourceType => ElementSourceType.RequestEntityContainer;

    /// <summary>
    /// A completed request stays open until it is collected, since the click on it does the
    /// collecting.
    /// </summary>
    protected override bool IsOpen => Overlay.IsUnlockedByLevel && !Request.IsCollected;
    protected override float InstantCostMultiplier => 1;
    private protected override IconFilter OwnFilter => IconFilter.OwnContainerRequest;

    public static UIOverlaySubRequestEntityContainer Create(Spot parent) => Create(parent, new UIOverlaySubRequestEntityContainer());

    /// <summary>
    /// Reaching the required level exactly is enough, and the cheat console replaces only the
    /// level, not the base condition.
    /// </summary>
    public override bool ShouldShowIAP(Parameters.TransportableInfo? cargo, ElementSourceType type) =>
        base.ShouldShowIAP(cargo, type) && PlayerData.Client is { } player
        && (player.LevelInfo.Level >= Parameters.Current.EnableInstantCompleteOnLevel || player.CheatConsoleEnabled);
}
