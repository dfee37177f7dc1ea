/*
 * Turns the entries of a step's Indicator into pointers on keys of the screen or objects of the
 * world. CreateCallBack makes one action per entry; when it runs, the handler named by the entry's
 * ActionID looks up a target and mostly passes it to Point, which ties the pointer to the current
 * step. PointUntil ties it to an opened panel instead, and Prepare puts the effector on a tutorial
 * element that shows the pointer itself. The handlers share the one pointer manager, and Focus
 * also narrows what the camera lets the player click. A missing target gives no pointer, but the
 * step goes on.
 */
using Client.Alliances;
using Client.Cameras;
using Client.Chat;
using Client.Hud;
using Client.Jobs;
using Client.Placement;
using Client.Routes;
using Client.Shopping;
using Client.Tutorial.Modules;
using Client.Tutorial.Pointers;
using Client.Tutorial.Targets;
using Engine.Interface;
using Engine.Scenes;
using IndicatorData = Client.Tutorial.Modules.Indicator.IndicatorData;

namespace Client.Tutorial.Handlers;

/// <summary>Points at what a step is about. None of its actions ends a step.</summary>
public sealed partial class IndicatorActions : TActionsBase
{
    /// <summary>
    /// The path is fixed here because the module's Offset already shifts the pointer on the farm;
    /// PointerDragVehicleCard instead takes its path from that Offset.
    /// </summary>
    private static readonly Vector2 FromFarmToLane = new(-32, -160);

    /// <summary>From a vehicle card's middle to its picture: further down the hand would hide its load and its tank.</summary>
    private static readonly Vector2 OntoCardPicture = new(0, 82);

    /// <summary>How far below the middle of a shop's card its price ends, in heights of the card.</summary>
    private const float PriceDepth = 0.45f;

    private static TutorialPointerManager Pointers => TutorialPointerManager.Instance;

    public override void CreateCallBack(object? component, List<Action> actions)
    {
        // The entries are read now, but their ActionID is resolved only when the action runs, so a
        // wrong name shows up then and not here.
        if (component is Indicator indicator) actions.AddRange(indicator.Datas.Select(entry => GetActionByType(entry.ActionID, entry)));
    }

    public static SceneObject? GetVehicleSelectorButton(IndicatorData data) => TutorialTargets.FindKey(TutorialTargets.VehicleCard, data.TargetID);

    /// <summary>
    /// Without a current panel the subscription is skipped, and the pointer then waits for the undo
    /// that PointUntil registers with the module.
    /// </summary>
    [TActionCallBack]
    public void PointerAllianceHUDBtn(IndicatorData data) => PointUntil(data, "AllianceHUD", hide => UIAlliancesPanel.Current?.OnShowPanel += hide);

    [TActionCallBack] public void PointerChatHUDBtn(IndicatorData data) => PointUntil(data, "ChatHUD", hide => UIChatPanel.Current?.OnShowPanel += hide);
    [TActionCallBack] public void PointerJobHUDBtn(IndicatorData data) => PointUntil(data, "JobHUD", hide => UIJobsContractsPanel.Current?.OnShowPanel += hide);

    /// <summary>
    /// Whichever comes first takes the pointer away, the chat opening or the alliance panel
    /// closing; the other call then finds the effector gone and does nothing.
    /// </summary>
    [TActionCallBack]
    public void PointerAllianceMembersChatBtn(IndicatorData data) => PointUntil(data, "AllianceChat", hide =>
    {
        UIChatPanel.Current?.OnShowPanel += hide;
        UIAlliancesPanel.Current?.OnHidePanel += hide;
    });

    [TActionCallBack]
    public void PointerEventHUDBtn(IndicatorData data) => PointUntil(data, "EventHUD", hide =>
    {
        var click = ResourceUIHandler.Instance.EventIcon.OnClick;
        click.Add(Clicked);

        // Takes itself off the icon, so it answers one click only.
        void Clicked()
        {
            hide();
            click.Remove(Clicked);
        }
    });

    [TActionCallBack] public void PointerRoadManagerHUDBtn(IndicatorData data) => Point(data, Find("RoadManagerHUD"));
    [TActionCallBack] public void PointerRoadManagerRouteStatusRemoveBtn(IndicatorData data) => Point(data, Find("RouteStatus_Remove"));
    [TActionCallBack] public void PointerBuildConfirmBtn(IndicatorData data) => Point(data, UIPlacementPanel.Current?.ConfirmButton.Object);
    [TActionCallBack] public void PointerFirstAcceptableTD(IndicatorData data) => Point(data, TutorialTargets.FirstAcceptableDeal?.Object);
    [TActionCallBack] public void PointerSelectedTDAcceptBtn(IndicatorData data) => Point(data, TutorialTargets.SelectedDealAccept?.Object);
    [TActionCallBack] public void PointerUIVehicleSelectorBtn(IndicatorData data) => Point(data, GetVehicleSelectorButton(data));
    [TActionCallBack] public void PointerUIShipSelectorBtn(IndicatorData data) => Point(data, TutorialTargets.FindKey(TutorialTargets.ShipCard, data.TargetID));
    /// <summary>
    /// The module's Offset is dropped; "with" makes a copy, so the entry itself keeps its value.
    /// </summary>
    [TActionCallBack] public void PointerUIFacilityTier(IndicatorData data) => Point(data with { Offset = Vector2.Zero }, TutorialTargets.FacilityTier?.Object);
    [TActionCallBack] public void PointerRoadCard(IndicatorData data) => PointAtShopCard(data, Find("Build_card"));
    [TActionCallBack] public void PointerUIFacilityCard(IndicatorData data) => PointAtShopCard(data, UIGameShop.Current?.LoopList.LoopListView.GetItem(0)?.Object);

    /// <summary>
    /// The button is looked up after the wait, so one that appears meanwhile is still found. Even a
    /// Delay of 0 waits one frame. Asked for at StateID 4, the pointer still comes at 5 but is
    /// dropped at 6.
    /// </summary>
    [TActionCallBack]
    public void PointerRoadManager(IndicatorData data) => WaitForRoutine(data.Delay, () => Point(data, ResourceUIHandler.Current?.Build.GetButtonSceneObject));

    /// <summary>
    /// Inactive keys are searched too, so a key on a hidden tab of the panel can be found. Only
    /// part 0 of the TargetID is compared.
    /// </summary>
    [TActionCallBack]
    public void PointerUIGoalsContractsPanelBtn(IndicatorData data) => Point(data, UIJobsContractsPanel.Current?.Object
        .GetBelow<TutorialEntityComponent>(evenInactive: true).Find(key => key.Key == TutorialUtils.GetPart(data.TargetID, 0))?.Object);

    /// <summary>From the first card: the middle of the list is empty while the player has few types.</summary>
    [TActionCallBack]
    public void PointerDragVehicleCard(IndicatorData data)
    {
        var list = UIRouteCreatorPanel.Current?.VehiclesLoopListView;
        // Here data.Offset is the way the hand travels, not a shift of the pointer, so Point gets
        // zero and Drag gets the offset.
        if (Point(data with { Offset = Vector2.Zero }, list?.Object) is not { } effector) return;

        // The effector hangs on the whole list and is narrowed to its first card by a function.
        // The list can't be null here, as Point returned an effector for its object.
        effector.Narrow = () => list!.GetItem(0)?.Get<UiRect>();
        effector.Offset = OntoCardPicture;
        Pointers.Hand.Drag(data.Offset, data.Delay);
    }

    [TActionCallBack]
    public void PointerDragRoad_Chicken_Farm(IndicatorData data)
    {
        var target = TutorialTargets.FindByName(data.TargetID)?.GetAsSceneObject;
        // The type is forced to the hand, since Drag moves only that one; with another type the
        // module would show one pointer and drag another.
        if (Point(data with { Type = TutorialPointerType.Hand }, target, isWorld: true) is not null) Pointers.Hand.Drag(FromFarmToLane, data.Delay);
    }

    /// <summary>The road stays lit until it is clicked.</summary>
    [TActionCallBack]
    public void PointerRoad(IndicatorData data)
    {
        if (Focus(data, "PointerRoad")?.GetAsRoad is not { } road) return;

        road.EnableHighlight();
        // Point ties the pointer to the step, but the light needs its own undo, for a module that
        // ends while the road is still lit.
        TutorialTrigger.UndoWithModule(road.DisableHighlight);
        Point(data, road.Object, isWorld: true);
    }

    [TActionCallBack] public void PointerWorldElement(IndicatorData data) => Point(data, Focus(data, "PointerWorldElement")?.GetAsSceneObject, isWorld: true);

    [TActionCallBack]
    public void PointerVehicle(IndicatorData data)
    {
        // Point returns null only for a missing target, so its result doubles as the check.
        // Outside debug mode the step silently goes on without a pointer.
        if (Point(data, TutorialTargets.FindVehicle(data.TargetID)?.Object, isWorld: true) is null && TutorialTrigger.IsDebugMode)
            Logger.LogError("IndicatorActions - PointerVehicle - VehicleData is null");
    }

    [TActionCallBack]
    public void PointerRoadManagerItem(IndicatorData data)
    {
        if (Point(data, TutorialTargets.AppleRouteStatus?.Object) is null && TutorialTrigger.IsDebugMode)
            Logger.LogError("DEBUG: IndicatorAction - viewItem2 is null!");
    }

    [TActionCallBack]
    public void PointerSeaport(IndicatorData data)
    {
        // Clicks are narrowed to the seaport at once; only the pointer waits for the Delay.
        if (Focus(data, "PointerSeaport")?.GetAsSeaport is { } seaport) WaitForRoutine(data.Delay, () => Point(data, seaport.Object, isWorld: true));
    }

    [TActionCallBack] public void PointerUIElement(IndicatorData data) => PointAtIcon(data, TutorialTargets.FindByID(data.TargetID));
    [TActionCallBack] public void PointerUIJuicery(IndicatorData data) => PointAtIcon(data, TutorialTargets.FirstIngredient);

    [TActionCallBack]
    public void PointerUIContextMenuBtn(IndicatorData data)
    {
        // The effector is attached now and shown after the wait, by the element and not through
        // Point.
        if (Prepare(data, TutorialTargets.FindByID(data.TargetID)) is { } key) WaitForRoutine(data.Delay, key.ShowPointerLocal);
    }

    [TActionCallBack]
    public void PointerPickUpProblem(IndicatorData data)
    {
        if (Prepare(data, TutorialTargets.LendPickUpProblem()) is { } warning) WaitForRoutine(data.Delay, warning.ShowPointerWorld);
    }

    private static SceneObject? Find(string key) => TutorialTargets.Find(key)?.GetAsSceneObject;

    /// <summary>Lets only this one, of all roads and vehicles, answer a click from now on.</summary>
    private static TutorialElementEntity? Focus(IndicatorData data, string action)
    {
        var target = TutorialTargets.FindByName(data.TargetID).OrComplain($"IndicatorAction - {action} - Element is null");
        // Set only when the target exists, so a wrong TargetID doesn't shut out every other
        // object. The camera compares part 1, while the lookup above takes the whole text.
        if (target is not null) CameraScript.Current?.RaycastTargetID = TutorialUtils.GetPart(data.TargetID, 1);
        return target;
    }

    /// <summary>
    /// Puts a new effector on the target, and hiding destroys it, which is how PointUntil can tell
    /// whether its pointer is still up. PointAtShopCard and PointerDragVehicleCard change the
    /// Offset after this returns, so they rely on the pointer reading it later.
    /// </summary>
    private static PointerEffector? Show(IndicatorData data, SceneObject? target, bool isWorld)
    {
        if (target is null) return null;

        var effector = target.Add<PointerEffector>();
        effector.SetPointer(data.Anchor, isWorld, isDestroyOnHide: true);
        effector.Offset = data.Offset;
        Pointers.Show(data.Type, effector);
        return effector;
    }

    /// <summary>Until the step ends.</summary>
    private static PointerEffector? Point(IndicatorData data, SceneObject? target, bool isWorld = false)
    {
        // Registered before the target is checked, so the hide runs at the step's end even if
        // nothing was shown.
        TutorialTrigger.AssignCallBackOnNextStageRemove(Pointers.Hide);
        return Show(data, target, isWorld);
    }

    /// <summary>Until the player has opened what the key leads to.</summary>
    private static void PointUntil(IndicatorData data, string key, Action<Action> listen)
    {
        if (Show(data, Find(key), isWorld: false) is not { } effector) return;

        listen(Hide);
        // Covers the player who never opens the panel before the module ends.
        TutorialTrigger.UndoWithModule(Hide);

        void Hide()
        {
            // Pointers.Hide doesn't know whose pointer it hides. Without this check, a panel
            // opened again two steps later would take away the pointer of that later step.
            if (effector.IsAlive()) Pointers.Hide();
        }
    }

    /// <summary>At its price, so that the hand hides no words. The list holds still: a card that has been scrolled away could not be brought back.</summary>
    private static void PointAtShopCard(IndicatorData data, SceneObject? card)
    {
        if (Point(data, card) is not { } effector) return;
        // Replaces the module's offset. A card 200 high gives (0, -90), which is 90 below its
        // middle and 10 above its lower edge.
        effector.Offset = new(0, -PriceDepth * card!.Get<UiRect>()!.Height);

        var scroll = UIGameShop.Instance.LoopList.LoopListView.Scroll;
        scroll.Enabled = false;
        // The lambda keeps the very scroll that was switched off, so the same one comes back on at
        // the end of the step.
        TutorialTrigger.AssignCallBackOnNextStageRemove(() => scroll.Enabled = true);
    }

    private static TutorialElementEntity? Prepare(IndicatorData data, TutorialElementEntity? element)
    {
        // A null element passes through, so callers can test the result instead of checking
        // beforehand.
        element?.AddPointerEffector(data.Type, data.Anchor, data.Offset);
        return element;
    }

    /// <summary>The icon takes clicks at once, however late the pointer comes.</summary>
    private void PointAtIcon(IndicatorData data, TutorialElementEntity? icon)
    {
        var pointer = Pointers.Get(data.Type);
        if (Prepare(data, icon) is null) return;

        // Showing the pointer is what makes the icon clickable, so it happens before any wait;
        // with a Delay only the picture is switched off again below.
        icon!.ShowPointerWorld();
        if (data.Delay <= 0) return;

        pointer.Object.SetActive(false);
        // If the pointer has lost its element during the wait, it stays hidden rather than
        // appearing over nothing.
        WaitForRoutine(data.Delay, () => pointer.Object.SetActive(pointer.Element is not null));
    }
}
