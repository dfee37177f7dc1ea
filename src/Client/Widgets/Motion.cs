/*
 * Animates a panel's scale and opacity. Open and Close target their sequences at the panel's
 * object, so that each can kill the other's. Close ends by switching the object off, and Open
 * switches it on again.
 */
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Widgets;

/// <summary>How panels come and go: they grow a little beyond their size and settle, and leave more quickly than they came.</summary>
public static class Motion
{
    private const float OpenSeconds = 0.18f, CloseSeconds = 0.12f, SmallScale = 0.92f;

    public static Tween Open(Component panel)
    {
        var (thing, group) = (panel.Object, panel.Object.GetOrAdd<UiGroup>());
        // Without this, a close that is still running could switch the panel off after it has
        // opened.
        Tweens.Kill(thing);
        thing.SetActive(true);
        thing.LocalScale = new(SmallScale, SmallScale, 1);
        (group.Alpha, group.BlocksHits) = (0, true);
        return Tweens.Sequence()
            .Append(thing.ScaleTo(Vector3.One, OpenSeconds).SetEase(Ease.OutBack))
            .Join(group.FadeTo(1, OpenSeconds / 2))
            .SetTarget(thing);
    }

    public static Tween Close(Component panel)
    {
        var (thing, group) = (panel.Object, panel.Object.GetOrAdd<UiGroup>());
        Tweens.Kill(thing);
        // Done at once, so that a fading panel no longer catches clicks.
        group.BlocksHits = false;
        return Tweens.Sequence()
            .Append(thing.ScaleTo(SmallScale, CloseSeconds))
            .Join(group.FadeTo(0, CloseSeconds))
            .OnComplete(() => thing.SetActive(false))
            .SetTarget(thing);
    }
}
