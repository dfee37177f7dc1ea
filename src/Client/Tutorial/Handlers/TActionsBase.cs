using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace Client.Tutorial.Handlers;

/// <summary>Carries out one side of the steps of a module.</summary>
public abstract class TActionsBase : Component
{
    public ActionTable TActionsInfo => field ??= new(this);

    /// <summary>Appends what the component asks for. One of another kind, or none, adds nothing.</summary>
    public abstract void CreateCallBack(object? component, List<Action> actions);

    /// <summary>The action is looked up when it runs.</summary>
    public virtual Action GetActionByType(string? actionID, object? data) => () => TActionsInfo.Run(actionID, data);

    /// <summary>All that the component asks for, now.</summary>
    protected void RunAtOnce(object? component)
    {
        List<Action> actions = [];
        CreateCallBack(component, actions);
        actions.ForEach(ModuleMachine.Run);
    }

    /// <summary>Runs an action after a wait of at least a frame, unless the step that asks has been left by then.</summary>
    protected void Later(Func<bool> isDue, Action action)
    {
        StartRoutine(Await(TutorialExecutionManager.StateID + 1));

        IEnumerator<Wait?> Await(int successor)
        {
            do
            {
                yield return null;
                if (TutorialExecutionManager.StateID > successor) yield break;
            }
            while (!isDue());
            action();
        }
    }

    protected void WaitForRoutine(float seconds, Action action)
    {
        var passed = 0f;
        Later(() => (passed += Clock.Delta) >= seconds, action);
    }
}
