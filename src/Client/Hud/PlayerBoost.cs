using Engine.Scenes;

namespace Client.Hud;

/// <summary>Shell: the badge of one kind of booster.</summary>
public sealed partial class PlayerBoost : Component
{
    public bool isActive;
    public bool isWaitingForEffect;

    public void RefreshData() { }
    public void Setup(bool isEffect) { }
    public void SetIconActive(bool active) { }
}
