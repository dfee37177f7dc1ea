/*
 * A list of conditions with the rule for joining them, Any unless set.
 */
namespace Client.Spare;

public sealed class Conditions : List<ConditionContainer>
{
    public Rule ConditionRule;

    public enum Rule { Any, All }
}
