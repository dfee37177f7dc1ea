using Client.Country;
using Client.Interface.Prompts;
using Client.Widgets;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Sounds;

namespace Client.Sequences.Areas;

/// <summary>The clouds drift away under the area's name.</summary>
public sealed class FadeClouds(SandboxAreaData area) : SequenceStep
{
    private static readonly Vector2 CaptionRise = new(0, 50);

    private LevelMarkersContainer.LevelMarker Marker => LevelMarkersContainer.Instance.LevelMarkers[area.Index];

    public override void ExecuteActions()
    {
        Logger.Log("FadeClouds.ExecuteActions() : Player Unable To Act");
        Marker.ToggleShield(false);
        Sound(UIAudioTypes.AreaUnlocked);
        ShowCaption();
        if (Marker is not { CloudSceneObject: { } clouds, Params: var drift })
        {
            Complete();
            return;
        }

        PlayToEnd(Tweens.Sequence()
            .Append(clouds.LocalMoveTo(drift.ToPosition, drift.Duration).SetEase(drift.PositionEase))
            .Join(clouds.ScaleTo(drift.ToScale, drift.Duration).SetEase(drift.ScaleEase)));
    }

    public override void Complete()
    {
        Marker.CloudSceneObject?.SetActive(false);
        base.Complete();
    }

    private void ShowCaption()
    {
        var caption = $"<size=200%>{LocalizedTerms.General.UNLOCKED_TEXT}\n{area.GetLocalizedName()}</size>";
        var half = LevelMarkersContainer.Instance.TextAnimDuration / 2;
        UIPromptManager.Prompt(caption, updatePos: false, UIPromptBase.MoveDirection.Up, half, half, CaptionRise, UIPromptManager.DefaultFontSize);
    }
}
