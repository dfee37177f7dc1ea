namespace Client.Tutorial.Handlers;

/// <summary>Actions for code; no part of a step leads here.</summary>
public sealed class SystemActions : TActionsBase
{
    [TActionCallBack] public void WaitForSeconds(int value) => WaitForRoutine(value, TutorialExecutionManager.NextState);

    /// <summary>The next switch passes over a step.</summary>
    [TActionCallBack] public void NextStage() => TutorialExecutionManager.StateID++;

    public override void CreateCallBack(object? component, List<Action> actions) => throw new NotSupportedException("No step has a part for it");
    public override Action GetActionByType(string? actionID, object? data) => throw new NotSupportedException("No module can name its actions");
}
