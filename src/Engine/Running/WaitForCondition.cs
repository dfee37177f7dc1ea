/*
 * Waits while condition() differs from ends, asking anew at each check.
 */
namespace Engine.Running;

internal sealed class WaitForCondition(Func<bool> condition, bool ends) : Wait
{
    public override bool KeepWaiting => condition() != ends;
}
