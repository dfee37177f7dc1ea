/*
 * Passes the components that end a step to two helpers, one for waits and one for triggers, and
 * adds the callbacks they return. It has no action table entries of its own.
 */
using Client.Tutorial.Modules;

namespace Client.Tutorial.Handlers;

/// <summary>Hands what ends a step to whoever knows it.</summary>
public sealed class GameActions : TActionsBase
{
    private readonly SubActionTrigger _subActionTrigger = new();
    private readonly SubWaitForAction _subWaitForAction = new();

    /// <summary>
    /// A component without an action ID adds nothing.
    /// </summary>
    public override void CreateCallBack(object? component, List<Action> actions)
    {
        if (component is WaitForAction { ActionID.Length: > 0 } wait) actions.Add(_subWaitForAction.GetActionByType(wait.ActionID, wait));
        if (component is ActionTrigger { ActionID.Length: > 0 } trigger) actions.Add(_subActionTrigger.GetActionByType(trigger.ActionID, trigger));
    }

    public override Action GetActionByType(string? actionID, object? data) => throw new NotSupportedException("It has no actions of its own");
}
