using Client.Cameras;
using Client.Hud.Prompts;
using Client.Placement;
using Client.Placement.Roads;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;

namespace Client.Tutorial.Handlers;

// Roads and buildings go exactly where the module teaches. The places are those of the start world; limits are metres.
public sealed partial class SubActionTrigger
{
    private const float NearLimit = 8, RoadLimit = 10, FarmLimit = 15;

    private static readonly Vector3 JuicerySite = new(653.26f, 0, 814.03f), JuiceryGate = new(651.26f, 0, 812.03f);

    private static RoadBuildNodeTappingScript Tool => RoadBuildNodeTappingScript.Instance;

    [TActionCallBack] public void OnMarkerClick_Factory(ActionTrigger step) => AwaitStart(() => TutorialTargets.FindByName(step.TargetID)?.EntityPosition, FarmLimit);
    [TActionCallBack] public void RoadBuildingFirstClick_Juicery() => AwaitStart(static () => JuiceryGate, NearLimit);
    [TActionCallBack] public void RoadBuildingFirstClick_ChickenFarm(ActionTrigger step) => AwaitStart(() => Locate(step), FarmLimit, new(565.6f, 0, 871.9f));
    [TActionCallBack] public void RoadBuildingFirstClick_OilFactory(ActionTrigger step) => AwaitStart(() => Locate(step), FarmLimit);
    [TActionCallBack] public void RoadBuildingFirstClick_MilkFactory(ActionTrigger step) => AwaitStart(() => Locate(step), FarmLimit, new(514, 0, 554));

    [TActionCallBack] public void RoadBuildingLastClick_Juicery_Road406(ActionTrigger step) => AwaitEnd(new(627.5f, 0, 788.9f), NearLimit, step);
    [TActionCallBack] public void RoadBuildingLastClick_Road406(ActionTrigger step) => AwaitEnd(new(618, 0, 817.8f), RoadLimit, step);
    [TActionCallBack] public void RoadBuildingLastClick_Road96(ActionTrigger step) => AwaitEnd(new(387, 0, 580), RoadLimit, step);
    [TActionCallBack] public void RoadBuildingLastClick_Road465(ActionTrigger step) => AwaitEnd(new(490.4816f, 0, 615.8859f), RoadLimit, step);
    [TActionCallBack] public void RoadBuildingLastClick_Road96Minimalistic(ActionTrigger step) => AwaitEnd(new(475, 0, 561), RoadLimit, step);

    [TActionCallBack]
    public void OnMarkerClick_Road(ActionTrigger step)
    {
        if (TutorialTargets.FindByName(step.TargetID) is { } marker) AwaitEnd(marker.EntityPosition, RoadLimit, onRoadOf: null);
    }

    /// <summary>Ends the step as soon as the road may be built, which it may be already.</summary>
    [TActionCallBack]
    public void RoadBuildingAdjustToConfirm()
    {
        var tool = Tool;
        tool.TutorialAction += Allowed;
        TutorialTrigger.UndoWithModule(() => tool.TutorialAction -= Allowed);
        if (tool.Status == PlacementStatus.Allowed) Allowed();

        void Allowed()
        {
            foreach (var handle in tool.Tools) handle.EndDrag();
            tool.TutorialAction -= Allowed;
            TutorialExecutionManager.NextState();
        }
    }

    [TActionCallBack]
    public void FacilityPlacementJuicery()
    {
        var placement = PlacementController.Instance;
        placement.TutorialAction += Tapped;
        TutorialTrigger.UndoWithModule(() => placement.TutorialAction -= Tapped);

        void Tapped(TerrainTouch touch)
        {
            if (!IsNear(touch.TouchPoint, JuicerySite, NearLimit, "click"))
            {
                PointAtHand();
                return;
            }

            placement.Indicator.SetPosition(JuicerySite, isDrag: false);
            placement.TutorialAction -= Tapped;
            // Until the next step closes the map, another click would move the building.
            GameInputManager.SetActiveRaycastAdd(false, RaycastFlags.Terrain);
            TutorialExecutionManager.NextState();
        }
    }

    /// <summary>A click that went beside the place is answered, or the player believes that the game doesn't hear him.</summary>
    private static void PointAtHand() => UIPromptManager.Hint("Tutorial/CLICK_UNDER_HAND");

    private static Vector3? Locate(ActionTrigger step) =>
        TutorialTrigger.EntityDatabase.GetDbWorldEntity(TutorialUtils.IDFromStringKey(step.TargetID))?.Position;

    private static bool IsNear(Vector3 point, Vector3? wanted, float limit, string what)
    {
        if (wanted is null) return false;

        var distance = Vector3.Distance(point, wanted.Value);
        TutorialTrigger.Trace($"Distance {what}: {distance}");
        return distance < limit;
    }

    /// <param name="reference">Clicks count near it.</param>
    /// <param name="limit">How near.</param>
    /// <param name="anchor">Where the road then begins, if not at the reference.</param>
    private static void AwaitStart(Func<Vector3?> reference, float limit, Vector3? anchor = null)
    {
        var tool = Tool;
        tool.OnRouteCreate = (point, start) =>
        {
            if (IsNear(point, reference(), limit, "first click")) start();
            else PointAtHand();
        };
        tool.OnFirstClickTargetFacility = () =>
        {
            tool.CreateRoad(anchor ?? reference()!.Value);
            CameraScript.Current?.DisableDragging = false;
        };
        tool.OnFirstTargetSnap = (_, point) =>
        {
            if (!IsNear(point, reference(), limit, "first node")) return;

            tool.OnFirstTargetSnap = null;
            TutorialExecutionManager.NextState();
        };
        TutorialTrigger.UndoWithModule(() => (tool.OnRouteCreate, tool.OnFirstClickTargetFacility, tool.OnFirstTargetSnap) = (null, null, null));
    }

    /// <param name="wanted">The road must end near it.</param>
    /// <param name="limit">How near.</param>
    /// <param name="onRoadOf">Its target is what the road must join; none for anything.</param>
    private static void AwaitEnd(Vector3 wanted, float limit, ActionTrigger? onRoadOf)
    {
        var tool = Tool;
        // A click that came before this step has stuck the end somewhere, and nobody was there to decline.
        if (tool.Draft is not null) tool.SnapEnd = null;
        tool.OnLastTargetSnap = (_, id, point, accept) =>
        {
            if (!IsNear(point, wanted, limit, "second node") || onRoadOf is not null && id != TutorialUtils.IDFromStringKey(onRoadOf.TargetID))
            {
                tool.SnapEnd = null;
                return;
            }
            accept();
            tool.OnLastTargetSnap = null;
            TutorialExecutionManager.NextState();
        };
        TutorialTrigger.UndoWithModule(() => tool.OnLastTargetSnap = null);
    }
}
