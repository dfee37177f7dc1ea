using Client.Widgets;
using Engine.Scenes;

namespace Client.Options;

/// <summary>While it shows, its key looks chosen.</summary>
public sealed class ChoiceMark : Component
{
    public Key Key = null!;

    protected override void OnEnabled() => Key.IsChosen = true;

    protected override void OnDisabled()
    {
        if (Key.IsAlive()) Key.IsChosen = false;
    }
}
