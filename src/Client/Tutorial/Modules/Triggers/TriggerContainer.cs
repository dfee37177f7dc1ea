/*
 * Wraps a trigger, or null; ModuleInfo.Trigger reads it from the first container.
 */
namespace Client.Tutorial.Modules.Triggers;

public sealed class TriggerContainer
{
    public Trigger? Trigger;
}
