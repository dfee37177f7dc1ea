/*
 * Answers from the state at the time of the call, so the result may change.
 */
namespace Client.Tutorial.Modules.Triggers;

public abstract class Condition
{
    public abstract bool IsConditionMet();
}
