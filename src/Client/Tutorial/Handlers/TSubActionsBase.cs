using Client.Tutorial.Modules;
using Client.Tutorial.Targets;

namespace Client.Tutorial.Handlers;

/// <summary>Puts hooks into the game that end a step.</summary>
public abstract class TSubActionsBase
{
    public ActionTable TActionsInfo => field ??= new(this);

    public bool IsExistAction(string? actionID) => TActionsInfo.Has(actionID);
    public Action GetActionByType(string? actionID, object data) => () => TActionsInfo.Run(actionID, data);

    /// <summary>The first call of the hook ends the step. The hook goes then, or with the module.</summary>
    protected static void EndStepAt(Action<Action> install, Action<Action> remove)
    {
        install(Hook);
        TutorialTrigger.UndoWithModule(() => remove(Hook));

        void Hook()
        {
            remove(Hook);
            TutorialExecutionManager.NextState();
        }
    }

    /// <summary>Ends steps by a hook that holds one listener. It stays until its owner clears it, or the module ends.</summary>
    protected static void EndStepsAt(Action<Action?> set)
    {
        set(TutorialExecutionManager.NextState);
        TutorialTrigger.UndoWithModule(() => set(null));
    }

    /// <summary>The next click on that thing on the map ends the step.</summary>
    [TActionCallBack] public void SelectWorldObj(TriggerStep step) => TutorialTargets.FindByID(step.TargetID)?.AssignRaycastListener();
}
