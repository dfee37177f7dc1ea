/*
 * Turns the camera entries of a step into callbacks that move, zoom or attach the view. Each
 * callback first sets the camera behaviour of its entry and then runs the named action through the
 * action table. The moves share one tween field, so a new move or a follow ends the one before it.
 * MoveTo_NextStage alone also ends the step, once its tween has stopped.
 */
using Client.Cameras;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Engine.Tweening;

namespace Client.Tutorial.Handlers;

/// <summary>Moves the view for a step, and says whether the player may move it meanwhile.</summary>
public sealed class CameraActions : TActionsBase
{
    private Tween? _move;

    private static CameraScript View => CameraScript.Instance;

    public override void CreateCallBack(object? component, List<Action> actions)
    {
        if (component is Camera camera) actions.AddRange(camera.Datas.Select(entry => GetActionByType(entry.ActionID, entry)));
    }

    /// <summary>
    /// The behaviour is set when the callback runs, not when it is made, and also for an entry
    /// whose action is unknown here.
    /// </summary>
    public override Action GetActionByType(string? actionID, object? data) => () =>
    {
        View.CameraBehaviour = ((Camera.Data)data!).Behaviour;
        if (TActionsInfo.Has(actionID)) TActionsInfo.Run(actionID, data);
    };

    [TActionCallBack]
    public void MoveTo_NextStage(Camera.Data data)
    {
        if (Move(data, TutorialTargets.FindByName(data.TargetID)?.EntityPosition) is { } move) WaitUntilDoneSequence(move);
    }

    /// <summary>
    /// A missing target makes the whole sum null, so Move gets no place instead of the bare offset.
    /// </summary>
    [TActionCallBack] public void MoveTo(Camera.Data data) => Move(data, TutorialTargets.FindByName(data.TargetID)?.EntityPosition + data.TargetPosition);
    [TActionCallBack] public void MoveToWorldPosition(Camera.Data data) => Move(data, data.TargetPosition);
    /// <summary>
    /// The value is clamped after the division: 0 or less gives 0, and 10 or more gives 1.
    /// </summary>
    [TActionCallBack] public void ZoomTo(Camera.Data data) => View.SetZoomSequence(Maths.Clamp01(data.ParamValue / 10), GetSeconds(data));

    [TActionCallBack]
    public void MoveToWorldObj(Camera.Data data) =>
        Move(data, TutorialTrigger.EntityDatabase.GetDbWorldEntity(TutorialUtils.GetPart(data.TargetID, 1))?.Position);

    /// <summary>After a restart the vehicle has no key any more; then the player looks where he likes.</summary>
    [TActionCallBack]
    public void FollowTo(Camera.Data data)
    {
        if (TutorialTargets.FindVehicle(data.TargetID) is { } vehicle)
        {
            _move?.Kill();
            View.StartFollowVehicle(vehicle.Object, Vector2.Zero, ignoreMagnitude: true, data.MovementTypeValue);
            return;
        }
        // Overrides the behaviour that the callback has just set from the entry.
        View.CameraBehaviour = CameraBehaviour.Free;
        if (TutorialTrigger.IsDebugMode) Logger.LogError("CameraActions - FollowTo - VehicleData is null");
    }

    /// <summary>
    /// A higher value means a shorter move: 2 gives 5 seconds and 5 gives 2. Zero or less gives 0
    /// and avoids the division.
    /// </summary>
    private static float GetSeconds(Camera.Data data) => data.MovementTypeValue > 0 ? 10 / data.MovementTypeValue : 0;

    private void WaitUntilDoneSequence(Tween move) => Later(() => !move.IsActive, TutorialExecutionManager.NextState);

    private Tween? Move(Camera.Data data, Vector3? place)
    {
        if (place is null)
        {
            if (TutorialTrigger.IsDebugMode) Logger.LogError($"CameraActions - {data.ActionID} - Target is null");
            return null;
        }
        // Reached only with a valid place, so a missing target leaves a running move alone.
        _move?.Kill();
        return _move = View.AnimatePosition(place.Value, GetSeconds(data)).SetEase(data.Ease);
    }
}
