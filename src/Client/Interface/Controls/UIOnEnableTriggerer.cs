/*
 * Carries one signal, which hides the base member of that name.
 */
using Engine.Scenes;

namespace Client.Interface.Controls;

public sealed class UIOnEnableTriggerer : Component
{
    public new Signal OnEnabled { get; } = new();
}
