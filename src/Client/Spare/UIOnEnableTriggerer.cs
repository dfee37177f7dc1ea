/*
 * Raises WasEnabled each time the component is enabled, so that others can react.
 */
using Engine.Scenes;

namespace Client.Spare;

public sealed class UIOnEnableTriggerer : Component
{
    public Signal WasEnabled { get; } = new();

    protected override void OnEnabled() => WasEnabled.Raise();
}
