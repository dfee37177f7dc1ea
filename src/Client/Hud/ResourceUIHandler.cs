namespace Client.Hud;

/// <summary>Shows and hides what stands around the map. There is nothing yet.</summary>
public sealed partial class ResourceUIHandler : SceneSingleton<ResourceUIHandler>
{
    public void ToHideHUD(HUDFlags value) { }
    public void ToShowHUD(HUDFlags value, bool force = false) { }
}
