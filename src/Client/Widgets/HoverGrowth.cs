using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Shows that a picture can be clicked: it grows under the pointer, and gives way when pressed.</summary>
internal sealed class HoverGrowth : Component
{
    public float Growth;

    private float _applied = 1;

    // as a factor, so that whoever else scales the object keeps his share
    public void Follow(ControlState state)
    {
        var wanted = state == ControlState.Over ? 1 + Growth : state == ControlState.Pressed ? 1 - Growth / 2 : 1;
        Object.LocalScale *= wanted / _applied;
        _applied = wanted;
    }
}
