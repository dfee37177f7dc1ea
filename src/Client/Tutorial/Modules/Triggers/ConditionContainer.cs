/*
 * Wraps a condition whose concrete kind the "$type" in the file selects.
 */
namespace Client.Tutorial.Modules.Triggers;

public sealed class ConditionContainer
{
    public Condition? Condition;
}
