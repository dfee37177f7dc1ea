using Client.Options;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>What the guided start shows on this canvas steps back while the player is in the settings, which lie below it.</summary>
public sealed class YieldToSettings : Component
{
    protected override void OnFrame()
    {
        var isShown = SettingsDialogueScript.Current is not { IsVisible: true };
        var group = Object.GetOrAdd<UiGroup>();
        (group.Alpha, group.BlocksHits) = (isShown ? 1 : 0, isShown);
    }
}
