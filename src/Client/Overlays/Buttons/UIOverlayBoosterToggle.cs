using Client.Tutorial.Targets;
using Engine.Scenes;

namespace Client.Overlays.Buttons;

/// <summary>The key that opens a booster's prices, as the guided start finds it.</summary>
public sealed class UIOverlayBoosterToggle : Component, ITutorial
{
    public SceneObject Toggle = null!;
    public UIOverlayGenericBooster GenericBooster { get; set; } = null!;

    public object GetObject() => this;
    public void AssignListener(Action action) => throw new NotSupportedException();
}
