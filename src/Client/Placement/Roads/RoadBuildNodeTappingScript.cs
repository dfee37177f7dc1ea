using Client.Cameras;
using Client.Flows;
using Client.Overlays;
using Client.Placement.Products;
using Client.Services.Analytics;
using Client.Tutorial;
using Client.Views;
using Client.Views.Roads;
using Client.Widgets;
using Engine.Cameras;
using Engine.Scenes;
using Engine.Time;
using Simulation;
using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Roads.Rules;
using Simulation.Shopping;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Placement.Roads;

/// <summary>Lets the player lay one road. After each change the rules bend and judge it, once in a frame.</summary>
[StepOrder(15)] // after the camera, so that the road ends under the pointer while the map moves
public sealed partial class RoadBuildNodeTappingScript : SceneSingleton<RoadBuildNodeTappingScript>, IPlacementBase
{
    /// <summary>Seconds between two sounds of a moving knot.</summary>
    private const float MoveSoundPause = 0.1f;

    /// <summary>The first that applies is told, after what is in the way.</summary>
    private static readonly (BuildStatus Fault, string Term)[] Complaints =
    [
        (BuildStatus.ConnectionSameRoad, "General/BUILD_ERROR_ROAD_SAME_END_POINTS"),
        (BuildStatus.TooShort, "General/BUILD_ERROR_ROAD_TOO_SHORT"),
        (BuildStatus.SelfOverlap, "General/BUILD_ERROR_ROAD_TOO_STEEP_CURVE"),
        (BuildStatus.ConnectionsExceeded, "General/BUILD_ERROR_ROAD_JUNCTION_TOO_MANY_ROADS"),
        (BuildStatus.InvalidAngle, "General/BUILD_ERROR_ROAD_INCORRECT_ANGLE"),
        (BuildStatus.ControlPointsTooClose, "General/BUILD_ERROR_CONTROL_POINTS_TOO_CLOSE"),
        (BuildStatus.ConnectionMissOther, "General/BUILD_WARNING_PARTIALLY_CONNECTED_ROAD"),
    ];

    public RoadBuilder Builder = null!;
    public ObjectParams.ColorKeyValue AllowedColorKeyValue = new(), WarningColorKeyValue = new(), ForbiddenColorKeyValue = new();

    /// <summary>The layers that hear the pointer, outside of building and during it.</summary>
    public int NormalPhysicsLayerMask = Layers.Usual, BuildPhysicsLayerMask = BuildSite.EventMask;

    private readonly List<SandboxDataChildEntity> _marked = [];
    private bool _isActive, _updateRoad;
    private double _lastEventTime = double.MinValue;

    public static bool IsActive => Current is { _isActive: true };

    /// <summary>None until the first click or drag.</summary>
    public RoadDraft? Draft { get; private set; }

    /// <summary>In the guided start it runs after each change that leaves a road with both ends joined.</summary>
    [NotAuthored] public Action? TutorialAction { get; set; }

    public BuildStatus StatusMask => Draft?.Status ?? BuildStatus.None;
    public List<Parameters.TransportableInfo>? TransportablesInfos => null;
    public ElementSourceType SourceType => ElementSourceType.Road;
    public Vector3? Position => Object.Position;
    public int Cost => Builder.Cost;
    public bool IsAllowed => Draft is { IsAllowed: true } && !IsAwaitingEnd;
    public BuildProduct Product => new RoadBuildProduct();
    public IOverlayData? OverlayData { get; private set; }
    public CardType CardType => CardType.Build;
    public int CameraLayers => Parameters.Current.RoadPlacementCollision.CameraLayers;

    public PlacementStatus Status => !IsAllowed ? PlacementStatus.Error
        : StatusMask.HasFlag(BuildStatus.ConnectionMissOther) ? PlacementStatus.Warning
        : PlacementStatus.Allowed;

    public string StatusText
    {
        get
        {
            // Mira teaches the two clicks; while she does, a drag draws nothing.
            if (Draft is null && TutorialTrigger.IsActive) return Texts.Translate("Building/ROAD_BY_CLICKS");
            if (Draft is not { Status: var status } road) return Texts.Translate("General/BUILD_INFO_TAP_OR_DRAG_TO_BUILD");
            if (IsAwaitingEnd && TutorialTrigger.IsActive) return Texts.Translate("Building/ROAD_BEGUN");
            // it may run from a town's middle, or from a road beside the town, to the house that was clicked, which no rule should judge
            if (IsAwaitingEnd && Obstacles.Count == 0) return Texts.Translate("General/BUILD_ERROR_ROAD_TOO_SHORT");
            if (status.HasFlag(BuildStatus.NoConnection)) return Texts.Translate("General/BUILD_ERROR_ROAD_NOT_CONNECTED");
            if (status.HasFlag(BuildStatus.CollisionAnotherRoad)) return Texts.Translate("General/BUILD_ERROR_ROAD_INTERSECTING_ROADS");
            if (status.HasFlag(BuildStatus.CollisionSomething))
                return BuildSite.Explain(road.Collisions, "General/BUILD_INFO_OBJ_INTERSECTING_PARAM_0", "General/BUILD_ERROR_ROAD_SOMETHING_BLOCKING");

            foreach (var (fault, term) in Complaints)
                if (status.HasFlag(fault)) return Texts.Translate(term);

            return "";
        }
    }

    /// <summary>There was only the first click so far. That the road has no length yet is no mistake of the player's.</summary>
    public bool IsAwaitingEnd => Draft is { } road && !_movedEnd && (road.Start.Target is not null || !TutorialTrigger.IsActive);

    /// <summary>Tells the player what he can do about a road that is refused, or that leads nowhere.</summary>
    public string Advice
    {
        get
        {
            if (IsAwaitingEnd) return Texts.Translate(TutorialTrigger.IsActive ? "Building/HINT_SECOND_CLICK" : "Building/HINT_DRAG_END");
            if (Draft is not { Status: not BuildStatus.None and var status } road) return "";
            if (status.HasFlag(BuildStatus.TooShort)) return Texts.Translate("Building/HINT_TOO_SHORT");
            if (FindServedPlace(road) is { } place) return Term.Of("Building/HINT_PLACE_SERVED", place.GetNameOnOneLine()).Text;
            if (!status.HasFlag(BuildStatus.CollisionAnotherRoad)) return "";

            var building = road.Collisions.FirstOrDefault(static obstacle => BuildSite.IsOfBuilding(obstacle.Value)).Key;
            return building is null
                ? Texts.Translate(JoinsObstacle(road) ? "Building/HINT_FLAT_ANGLE" : "Building/HINT_RED_ROAD")
                : Term.Of("General/BUILD_INFO_OBJ_INTERSECTING_PARAM_0", building.GetNameOnOneLine()).Text;
        }
    }

    private static SandboxData World => SandboxData.Client!;

    /// <summary>A road that begins at another one, or at a place, has nothing in its way before it has an end.</summary>
    private Dictionary<SandboxDataChildEntity, ColliderDataLayer> Obstacles =>
        Draft is { } road && !(IsAwaitingEnd && road.Start.Target is not null) ? road.Collisions : [];

    public void Begin()
    {
        _isActive = true;
        HandleCanvas.Camera = CameraScript.Current?.OverlayCamera;
        BuildSite.SetEventMask(BuildPhysicsLayerMask);
        ListenToGround(true);
        PlacementController.Current?.ToggleBlockers(true);
    }

    public void End()
    {
        if (!_isActive) return;

        ReleaseEnds();
        (Draft, _autoBuildEdit) = (null, default);
        _isActive = _updateRoad = _existBothSnaps = _movedStart = _movedEnd = false;
        ListenToGround(false);
        BuildSite.SetEventMask(NormalPhysicsLayerMask);
        UpdateTools();
        Builder.ClearMesh();
        Builder.Hide();
        MarkObstacles();
        PlacementController.Current?.ToggleBlockers(false);
    }

    public void DoConfirm(Action? exitActions)
    {
        // what has not been judged yet counts as allowed
        if (_updateRoad) UpdateRoad();
        if (!IsAllowed || Draft is not { } draft) return;

        var (kilometres, cost) = (Builder.LengthKm, Cost);
        if (!PlayerData.Client!.TryPayCoins(cost, () => DoConfirm(exitActions))) return;

        var plan = draft.Finish();

        // first, since a building that is let go of turns back, and the new road must turn it again
        End();
        OverlayData = World.SendEvent.RoadCreationIntent(plan).ClientScript;
        AnalyticsManager.RoadCreate(kilometres, cost);
        Presenters.Sounds.Play(UIAudioTypes.BuildRoadStep);
        Presenters.Sounds.Play(UIAudioTypes.BuildRoad);
        ReturnToMap();
        exitActions?.Invoke();
    }

    public void DoCancel(Action? exitActions)
    {
        End();
        exitActions?.Invoke();
    }

    protected override void OnAfterWorld()
    {
        if (!_isActive) return;

        FollowPointer();
        if (_updateRoad) UpdateRoad();
        FaceHandles();
    }

    protected override void UnregisterInstance()
    {
        base.UnregisterInstance();
        ListenToGround(false);
    }

    private static void ReturnToMap() => BackButtonManager.TransitionToState(static () => UIManager.Current?.ClearSelectionAndContext());

    private void UpdateRoad()
    {
        _updateRoad = false;
        if (Draft is not { } road) return;

        ValidateRoad(road);
        UpdateTools();
        Builder.UpdateMesh(road.Spline);
        Builder.UpdateMaterial(Status switch
        {
            PlacementStatus.Allowed => AllowedColorKeyValue.Color,
            PlacementStatus.Warning => WarningColorKeyValue.Color,
            _ => IsAwaitingEnd ? AllowedColorKeyValue.Color : ForbiddenColorKeyValue.Color,
        });
        PlayMoveSound();
        UIPlacementPanel.Current?.Refresh();
        if (TutorialTrigger.IsActive && Status == PlacementStatus.Allowed) TutorialAction?.Invoke();
    }

    private void ValidateRoad(RoadDraft road)
    {
        if (road.MoveIndex >= 1 && road.MoveIndex < LastKnot) road.MovedMiddlePoint = true;
        road.Validate();
        _autoBuildEdit.EditMiddleKnot(road);

        GetTurningBuilding(road.Start)?.Object.Rotation = road.Start.Rotation;
        GetTurningBuilding(road.End)?.Object.Rotation = road.End.Rotation;
        MarkObstacles();
    }

    /// <summary>The place under an open end that takes no road, since it has one.</summary>
    private static SandboxDataChildNode? FindServedPlace(RoadDraft road)
    {
        foreach (var (end, at) in (ReadOnlySpan<(RoadEnd, Vector3)>)[(road.Start, road.Spline.Knots[0]), (road.End, road.Spline.Knots[^1])])
        {
            if (end.Target is not null || SandboxData.GetClosest(World.DataChildNodeList, at, canConnectRoad: false) is not { } place) continue;
            if (place is SandboxDataChildFacility { Area.Unlocked: true } && place.HasEnoughConnections()
                && Vector3.Distance(place.Position, at) < place.GetColliderSize()) return place;
        }

        return null;
    }

    /// <summary>An end has snapped to the very road that is in the way, or to its junction: the two run too close beside each other.</summary>
    private static bool JoinsObstacle(RoadDraft road) =>
        road.Collisions.Keys.Any(obstacle => obstacle is RoadData other && (IsOn(road.Start, other) || IsOn(road.End, other)));

    private static bool IsOn(RoadEnd end, RoadData road) => end.Target switch
    {
        RoadConnection point => point.Road == road,
        RoadJunctionData junction => junction.RoadConnections.Exists(point => point.Road == road),
        _ => false,
    };

    /// <summary>Whatever is in the way turns red. A town also gets a ring: it needs more room than its houses show.</summary>
    private void MarkObstacles()
    {
        foreach (var obstacle in _marked) Mark(obstacle, false);
        _marked.Clear();
        _marked.AddRange(Obstacles.Keys);
        foreach (var obstacle in _marked) Mark(obstacle, true);
        PlacementController.Current?.Highlight(Obstacles);

        static void Mark(SandboxDataChildEntity obstacle, bool isInTheWay)
        {
            if (obstacle is CityData city) city.ClientScript?.ShowAreaBoundsIndicator(isInTheWay);
            else if (obstacle is RoadData road) road.ClientScript?.UpdateCollisionColor(isInTheWay ? RoadLooks.InTheWay : RoadLooks.Free);
        }
    }

    private void PlayMoveSound()
    {
        if (_snapSoundCheck) Presenters.Sounds.Play(UIAudioTypes.RoadBuildConnect);
        else if (Clock.UnscaledNow - _lastEventTime > MoveSoundPause)
        {
            Presenters.Sounds.Play(UIAudioTypes.RoadBuildMove);
            _lastEventTime = Clock.UnscaledNow;
        }

        _snapSoundCheck = false;
    }
}
