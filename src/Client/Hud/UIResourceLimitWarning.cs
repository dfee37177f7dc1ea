using Engine.Scenes;

namespace Client.Hud;

/// <summary>Shell: lets a counter flash when it lacks.</summary>
public sealed partial class UIResourceLimitWarning : Component
{
    public void ActivateWarning() { }
}
