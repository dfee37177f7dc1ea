using Client.Options;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>Lets the guided start's parts on this canvas step back while the player is in the settings, which lie below it.</summary>
public sealed class YieldToSettings : Component
{
    protected override void OnFrame()
    {
        var isShown = SettingsDialogueScript.Current is not { IsVisible: true };
        var group = Object.GetOrAdd<UiGroup>();
        (group.Alpha, group.BlocksHits) = (isShown ? 1 : 0, isShown);
    }
}
