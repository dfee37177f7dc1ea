/*
 * Removes the shield from an area's marker, announces the area by sound and caption, and then
 * moves, scales and fades its clouds at the same time. Complete switches the clouds off, whether
 * or not they had an animation.
 */
using Client.Country;
using Client.Hud.Prompts;
using Engine.Drawing;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Sounds;

namespace Client.Sequences.Areas;

/// <summary>The clouds drift away under the area's name.</summary>
public sealed class FadeClouds(SandboxAreaData area) : SequenceStep
{
    private static readonly Vector2 CaptionRise = new(0, 50);

    /// <summary>
    /// Looked up anew at each use, by the area's index, which must have a marker in the container.
    /// </summary>
    private LevelMarkersContainer.LevelMarker Marker => LevelMarkersContainer.Instance.LevelMarkers[area.Index];

    public override void ExecuteActions()
    {
        Logger.Log("FadeClouds.ExecuteActions() : Player Unable To Act");
        Marker.ToggleShield(false);
        Sound(UIAudioTypes.AreaUnlocked);
        ShowCaption();
        // Without clouds there is nothing to wait for: the caption is already on its way, and the
        // step ends at once.
        if (Marker is not { CloudSceneObject: { } clouds, Params: var drift })
        {
            Complete();
            return;
        }

        PlayToEnd(Tweens.Sequence()
            .Append(clouds.LocalMoveTo(drift.ToPosition, drift.Duration).SetEase(drift.PositionEase))
            .Join(clouds.ScaleTo(drift.ToScale, drift.Duration).SetEase(drift.ScaleEase))
            .Join(Melt(clouds, drift.Duration)));
    }

    public override void Complete()
    {
        // The clouds may be missing here, since the branch without them completes too.
        Marker.CloudSceneObject?.SetActive(false);
        base.Complete();
    }

    /// <summary>Their way may end within sight, where they must not vanish at a stroke.</summary>
    private static Tween Melt(SceneObject clouds, float seconds)
    {
        Renderer[] layers = [.. clouds.GetBelow<Renderer>()];
        // The start is a fixed 1, whatever the layers hold. InSine begins slowly: at half time the
        // clouds are still about 0.71 opaque.
        return Tweens.To(layers, static _ => 1f, Cover, 0f, seconds).SetEase(Ease.InSine);

        static void Cover(Renderer[] layers, float share)
        {
            foreach (var layer in layers) layer.Values.Set(Shading.Color, Color.White.WithAlpha(share));
        }
    }

    private void ShowCaption()
    {
        var caption = $"<size=200%>{LocalizedTerms.General.UNLOCKED_TEXT}\n{area.GetLocalizedName()}</size>\n{area.GetLocalizedDesc()}";
        // The prompt takes two durations, and each gets half of the configured time.
        var half = LevelMarkersContainer.Instance.TextAnimDuration / 2;
        UIPromptManager.Prompt(caption, updatePos: false, UIPromptBase.MoveDirection.Up, half, half, CaptionRise, UIPromptManager.DefaultFontSize);
    }
}
