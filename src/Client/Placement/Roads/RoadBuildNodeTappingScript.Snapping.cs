using System.Globalization;
using Client.Cameras;
using Client.Tutorial;
using Client.Views;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Client.Placement.Roads;

// Which knot a click or a drag moves, and what the ends stick to.
public sealed partial class RoadBuildNodeTappingScript
{
    private const int MiddleKnot = 2;

    /// <summary>Metres. Who lets go of an end so near to a junction means it.</summary>
    private const float AimedAt = 4;

    /// <summary>How far a click reaches for a knot, seen from nearest and from farthest.</summary>
    public float SnapRadiusFactorClose = 0.5f, SnapRadiusFactorFar = 1.5f;

    /// <summary>Square metres.</summary>
    public float InteractionDist = 15000;

    public float SplineLengthToForceMoveEnds = 20;

    /// <summary>The ends snap in the guided start as they do outside of it.</summary>
    public bool TutorialOverride;

    private bool _movedStart, _movedEnd, _snapSoundCheck;

    /// <summary>In the guided start: the identifier of what the road begins at, and where.</summary>
    [NotAuthored] public Action<string, Vector3>? OnFirstTargetSnap { get; set; }

    /// <summary>The same for its end. The listener calls the action to accept it, or else clears <see cref="SnapEnd"/>.</summary>
    [NotAuthored] public Action<RoadBuildNodeTappingScript, string, Vector3, Action>? OnLastTargetSnap { get; set; }

    [NotAuthored] public IRoadSnapTarget? SnapEnd { get => Draft?.End.Target; set => Stick(Draft!.End, value); }

    public float SnapRadiusFactor =>
        Maths.Lerp(SnapRadiusFactorClose, SnapRadiusFactorFar, Maths.Clamp01(CameraScript.Current?.CurrentZoomLevel ?? 0));

    private List<Vector3> Knots => Draft!.Spline.Knots;
    private int LastKnot => Knots.Count - 1;
    private Vector3 Middle => SplineHelpers.GetMiddlePos(Draft!.Spline);

    /// <summary>A drag of one knot.</summary>
    public void SnapAction(Vector3 point, int index)
    {
        if (Draft is null) return;

        point.Y = 0;
        IRoadSnapTarget? target = null;
        var snapPoint = GetEnd(index) is null ? point : World.GetSnapPosition(point, out target);
        if (TutorialTrigger.IsActive && index != MiddleKnot && !TutorialOverride) TutorialSnapTool(index, snapPoint, target);
        else SnapTool(index, point, snapPoint, target);
    }

    /// <summary>A click: the nearest knot comes to it.</summary>
    public void SnapAction(Vector3 point)
    {
        if (Draft is not { } road) return;

        point.Y = 0;
        var snapPoint = World.GetSnapPosition(point, out var target);
        var forceStartOrEnd = target is not null || road.Spline.Length < SplineLengthToForceMoveEnds || !_movedStart || !_movedEnd;
        // the second click reaches as far as the player can see
        var index = IsAwaitingEnd && !TutorialTrigger.IsActive ? LastKnot : GetClosestTool(road, snapPoint, forceStartOrEnd);
        if (TutorialTrigger.IsActive) TutorialSnapTool(index, snapPoint, target);
        else SnapTool(index, point, snapPoint, target);
    }

    /// <summary>An end was let go where the road is refused. It belongs to the road under the pointer, not to the junction nearby; in a town that has its road, to that one.</summary>
    /// <param name="index">Of the end's knot.</param>
    /// <param name="point">On the ground.</param>
    internal void Settle(int index, Vector3 point)
    {
        if (TutorialTrigger.IsActive || Draft is null || GetEnd(index) is null) return;

        var isStart = index == 0;
        UpdateRoad();
        var radius = Parameters.Current.SnapRadiusRoad;
        if (!IsAllowed && Vector3.Distance(Knots[End()], point) > AimedAt && RoadHelpers.RoadSnapping(World, null, point, radius * radius) is { } road)
        {
            SnapTool(End(), point, road.WorldPosition, road);
            UpdateRoad();
        }

        if (IsAllowed || World.Cities.Find(IsMeant) is not { } town) return;
        if (AutoBuildRoadPlan.FindBeside(town, isStart ? Knots[^1] : Knots[0]) is { } place) SnapAction(place.WorldPosition, End());

        // the rules add knots
        int End() => isStart ? 0 : LastKnot;
        bool IsMeant(CityData town) => !town.AllowRoadSnapping() && Vector3.Distance(town.Position, point) < town.GetColliderSize();
    }

    /// <summary>The view of a building that the rules turn towards its road.</summary>
    private static DataChildComponent? GetTurningBuilding(RoadEnd end) =>
        end.Target is SandboxDataChildFacility building && building.IsSnapValid() && building.HasLoadingStation() ? building.GetClientScript() : null;

    private static void Release(RoadEnd end)
    {
        if (end.Target is SandboxDataChildNode node) GetTurningBuilding(end)?.Object.Rotation = node.Rotation;
        end.Target?.OnSnapReleased();
        end.StickTo(null);
    }

    private static string GetIDText(IRoadSnapTarget target) => target.GetID().ToString(CultureInfo.InvariantCulture);

    private RoadEnd? GetEnd(int index) => index == 0 ? Draft!.Start : index == LastKnot ? Draft!.End : null;

    /// <returns>-1 when none is within reach.</returns>
    private int GetClosestTool(RoadDraft road, Vector3 point, bool forceStartOrEnd)
    {
        var (closest, best) = (-1, InteractionDist * SnapRadiusFactor);
        foreach (var (index, knot) in road.Spline.Knots.Index())
        {
            var distance = (knot - point).LengthSquared;
            if (distance < best && IsMovable(index) && (!forceStartOrEnd || IsNextToPlace(index))) (closest, best) = (index, distance);
        }

        return closest;

        // an open end comes before one that is joined
        bool IsNextToPlace(int index) =>
            index == 0 ? road.End.Target is not null : index == LastKnot && (road.End.Target is null || road.Start.Target is not null);
    }

    private void SnapTool(int index, Vector3 touchPoint, Vector3 snapPoint, IRoadSnapTarget? target)
    {
        if (GetEnd(index) is not { } end)
        {
            MoveKnot(index, touchPoint);
            return;
        }

        var isTaken = target is not null && target == (index == 0 ? Draft!.End : Draft!.Start).Target;
        Stick(end, isTaken ? null : target);
        end.Target?.OnSnapReceived(Middle);
        MoveKnot(index, isTaken ? touchPoint : snapPoint);
    }

    /// <summary>The guide decides whether the end may stay there.</summary>
    private void TutorialSnapTool(int index, Vector3 snapPoint, IRoadSnapTarget? target)
    {
        if (target is null || GetEnd(index) is not { Target: null } end || target == Draft!.Start.Target) return;

        Stick(end, target);
        if (index == 0)
        {
            OnFirstTargetSnap?.Invoke(GetIDText(target), snapPoint);
            target.OnSnapReceived(Middle);
        }
        else OnLastTargetSnap?.Invoke(this, GetIDText(target), snapPoint, Accept);

        void Accept()
        {
            _existBothSnaps = true;
            target.OnSnapReceived(Middle);
            MoveKnot(LastKnot, snapPoint);
        }
    }

    private void Stick(RoadEnd end, IRoadSnapTarget? target)
    {
        if (target == end.Target) return;

        _snapSoundCheck |= RoadSnap.CheckChanged(target, end.Target);
        Release(end);
        end.StickTo(target);
    }

    private void ReleaseEnds()
    {
        if (Draft is not { } road) return;

        Release(road.Start);
        Release(road.End);
    }

    private void MoveKnot(int index, Vector3 point)
    {
        _updateRoad = true;
        Draft!.MoveIndex = index >= 0 && index <= LastKnot ? index : -1;
        if (Draft.MoveIndex < 0) return;

        _movedStart |= index == 0;
        _movedEnd |= index == LastKnot;
        Draft.Spline.Knots[index] = point;
    }
}
