/*
 * Holds conditions together with the rule for combining them, which is Any unless set.
 */
namespace Client.Tutorial.Modules.Triggers;

public sealed class Conditions : List<ConditionContainer>
{
    public Rule ConditionRule;

    public enum Rule { Any, All }
}
