/*
 * Holds a single condition, or none, as an entry of Conditions.
 */
using Client.Tutorial.Modules.Triggers;

namespace Client.Spare;

public sealed class ConditionContainer
{
    public Condition? Condition;
}
