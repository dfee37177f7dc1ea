using Client.EntityDialogs;
using Client.Flows;
using Client.Placement;
using Client.Placement.Buildings;
using Client.Routes;
using Simulation.Configuration;

namespace Client.Overlays.Buttons;

/// <summary>The common deeds of the action keys of several kinds of overlays.</summary>
public static class OverlayActions
{
    /// <summary>The keys of its ends do nothing meanwhile.</summary>
    public static bool IsCreatingRoute => UIRouteCreatorPanel.Current is { Route: not null };

    public static bool IsOffered(UIDataDialogBase.Context context) =>
        context != UIDataDialogBase.Context.Remove || Parameters.Current.AllowBuildingRemoval;

    /// <summary>Closes what is open, and lets the player choose another place.</summary>
    /// <param name="relocation">Made when the placing begins, if it does.</param>
    /// <param name="onEnd">Whether confirmed or not.</param>
    public static void StartMoving(Func<Placeable> relocation, Action? onEnd = null)
    {
        UIOverlayManager.Current?.HideDialog();
        BackButtonManager.TransitionToState(() => UIPlacementPanel.Current?.StartPlacement(relocation(), onEnd, onEnd));
    }
}
