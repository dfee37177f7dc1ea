using Client.Hud;
using Client.Interface.Navigation;
using Client.Widgets;
using Engine.Interface;
using static Client.Interface.Dialogs.GlobalTweenSettings;

namespace Client.Interface.Dialogs;

/// <summary>Joins a dialog and its frame: <c>var shop = Frame.Wide(parent, title, sign).Dress(new UIGameShop());</c></summary>
public static class Dressing
{
    /// <summary>
    /// Lets the dialog move as its frame does, close by the red key and by a click beside it,
    /// and want of HUD and map what such a frame wants.
    /// </summary>
    public static T Dress<T>(this Frame frame, T dialog) where T : UIDialog
    {
        (frame.Holder.Name, dialog.ParentSceneObject, dialog.GameUIState) = (dialog.GetType().Name, frame.Object, GetState(frame.Kind));
        frame.Holder.Add(new UIGenericPanelTween
        {
            RectTweenTarget = frame.Mover,
            FadeTweenTarget = frame.Group,
            InteractableCanvasGroup = frame.Group,
            UseSlideTween = frame.SlidesFrom is not null,
            Direction = GetDirection(frame.SlidesFrom),
        });
        frame.CloseKey?.Calling(dialog.Close);
        // A show waits for its key; what a click anywhere does is its own business.
        if (frame.Kind != FrameKind.Show) frame.Beside?.Clicked.Bind(dialog.Close);
        return frame.Holder.Add(dialog);
    }

    /// <summary>What a frame of this kind wants of HUD and map.</summary>
    internal static GameState GetState(FrameKind kind) => kind switch
    {
        // grey, for a click on the map only closes it
        FrameKind.Side => new() { VisibleUI = HUDFlags.RightPanel, HUDPosition = HUDDisplayInfo.State.Shown, GrayoutWorld = true },
        FrameKind.Dock => new() { VisibleUI = HUDFlags.TopPanel, HUDPosition = HUDDisplayInfo.State.Shown },
        FrameKind.Tray => new() { VisibleUI = HUDFlags.TopPanel, HUDPosition = HUDDisplayInfo.State.Compact, GrayoutWorld = true },
        FrameKind.Strip => new() { VisibleUI = HUDFlags.Resources, HUDPosition = HUDDisplayInfo.State.Shown },
        FrameKind.Plaque => new() { VisibleUI = HUDFlags.Resources, HUDPosition = HUDDisplayInfo.State.ShownAlt },
        FrameKind.Carousel => GameState.Modal with { VisibleUI = HUDFlags.Resources, HUDPosition = HUDDisplayInfo.State.ShownAlt },
        _ => GameState.Modal,
    };

    private static SlideDirection GetDirection(Edge? side) => side switch
    {
        Edge.Left => SlideDirection.FromLeft,
        Edge.Right => SlideDirection.FromRight,
        Edge.Top => SlideDirection.FromTop,
        Edge.Bottom => SlideDirection.FromBottom,
        _ => SlideDirection.None,
    };
}
