/*
 * Moves the tutorial on by calling NextState, either at once or from a hook on something in the
 * game. Single slots that are set with "=" go through EndStepsAt, events with "+=" and "-="
 * through EndStepAt, and keys through a click listener. Where a panel or target is looked up and
 * missing, mostly nothing is hooked and the step isn't ended from here. The selector handlers also
 * set up a shop and switch off its keys and scrolling, and the closing ones press a card's key for
 * the player.
 */
using Client.Cameras;
using Client.Flows;
using Client.Garage;
using Client.Harbour;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes.Tooltips;
using Client.Sequences;
using Client.Sequences.Levels;
using Client.Shopping.Bundles;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Engine.Interface;
using Engine.Logs;

namespace Client.Tutorial.Handlers;

/// <summary>Ends a step at once, or when something has happened in the game.</summary>
public sealed partial class SubActionTrigger : TSubActionsBase
{
    [TActionCallBack] public void InvokeNextStage() => TutorialExecutionManager.NextState();
    /// <summary>
    /// OnBackButton is one slot, so this assignment replaces whatever handler was there.
    /// </summary>
    [TActionCallBack] public void BackButtonInvoked() => EndStepsAt(hook => BackButtonManager.OnBackButton = hook);
    [TActionCallBack] public void LevelUpSequenceTrigger() => EndStepsAt(hook => PlayerLevelUpSequence.OnTutorialOnLevelUpTrigger = hook);

    [TActionCallBack]
    public void BundleViewClosed()
    {
        // The view is kept in a local, so that unhooking reaches the same view that was hooked,
        // even if Current has changed by then. The other handlers with EndStepAt do likewise.
        if (UIBundleView.Current is { } offers) EndStepAt(hook => offers.TutorialCloseTrigger += hook, hook => offers.TutorialCloseTrigger -= hook);
    }

    [TActionCallBack]
    public void UnlockNewLocationCompleted()
    {
        if (GameSequenceManager.Current?.CurrentSequence is not { } sequence) return;

        // Removing first keeps the handler single if this action runs twice for one sequence; two
        // subscriptions would skip a step. Removing one that isn't there does nothing.
        Unhook();
        sequence.OnSequenceCompleted += TutorialExecutionManager.NextState;
        TutorialTrigger.UndoWithModule(Unhook);

        void Unhook() => sequence.OnSequenceCompleted -= TutorialExecutionManager.NextState;
    }

    [TActionCallBack]
    public void RoadBooster()
    {
        // Logged before the booster is looked up, so the line doesn't prove that a hook was set.
        Log.Line("ActionTrigger - OpenBoosterMenu - Assign next stage callBack ");
        if (UIOverlayManager.Current?.Booster is { } booster) EndStepAt(hook => booster.OnShow += hook, hook => booster.OnShow -= hook);
    }

    [TActionCallBack]
    public void RequestCompletedClicked()
    {
        Log.Line("ActionTrigger - RequestCompletedSequenceDone - Assign next stage callBack ");
        if (RequestCompletedSequence.Current is { } panel) EndStepAt(hook => panel.OnHide += hook, hook => panel.OnHide -= hook);
    }

    /// <summary>
    /// The lorries may have finished while the player was reading, or away. If he has collected already, just before the game ended or the
    /// module began, there is nothing left for the next step to point at: the town has no order, or another that nobody serves.
    /// </summary>
    [TActionCallBack]
    public void RequestCompleted(ActionTrigger step)
    {
        if (TutorialTargets.FindByID(step.TargetID)?.GetAsTransportable is not UIOverlaySubRequestCity { CurrentTransportableData: var request }) return;

        // The completed case comes first because its event has already passed and a hook would
        // wait in vain. Only a request that is still running is waited for.
        if (request.IsCompleted) TutorialExecutionManager.NextState();
        else if (!request.IsActive) DialogActions.PassOverNextStep();
        else EndStepAt(hook => request.OnRequestCompleted += hook, hook => request.OnRequestCompleted -= hook);
    }

    [TActionCallBack]
    public void RequestCompletedFinished()
    {
        if (UIOverlayManager.Current?.OverlayRequestRewardHandler is { } rewards)
            EndStepAt(hook => rewards.OnFinished += hook, hook => rewards.OnFinished -= hook);
    }

    [TActionCallBack] public void IngredientCompleted(ActionTrigger step) => AwaitDelivery(TutorialTargets.FindByID(step.TargetID));
    [TActionCallBack] public void IngredientCompletedJuicery() => AwaitDelivery(TutorialTargets.FirstIngredient);

    [TActionCallBack]
    public void PointerRoadManagerRouteStatusRemoveBtnClicked()
    {
        // With ignoreNextStage true, unlike in AwaitClick, the click itself doesn't end the step;
        // the deletion reported through OnRouteDelete does.
        TutorialTargets.Find("RouteStatus_Remove")?.AssignClickListener(ignoreNextStage: true);
        EndStepsAt(hook => UIRouteStatusTooltip.OnRouteDelete = hook);
    }

    [TActionCallBack] public void RouteManagerClicked() => AwaitClick("BuildButton");
    [TActionCallBack] public void RouteBuilderClicked() => AwaitClick("Build_card");
    [TActionCallBack] public void RouteManagerHUDBtnClicked() => AwaitClick("RoadManagerHUD");
    [TActionCallBack] public void RouteBuilderConfirmBtnClicked() => AwaitClick("BuildConfirmBtn");
    /// <summary>
    /// The row is found by a lookup of its own and not by a key, so it has to be wrapped before it
    /// can take a click listener.
    /// </summary>
    [TActionCallBack] public void RouteManagerItemStatusClicked() => TutorialTargets.Wrap(TutorialTargets.AppleRouteStatus)?.AssignClickListener(false);

    [TActionCallBack]
    public void SelectVehicleObj(ActionTrigger step)
    {
        if (TutorialTargets.FindVehicle(step.TargetID) is not { } vehicle) return;

        // The camera gets the same part of the TargetID that IndicatorActions.Focus sets, so
        // pointer and click agree on one vehicle. A missing vehicle has returned above and leaves
        // the filter alone.
        CameraScript.Current?.RaycastTargetID = TutorialUtils.GetPart(step.TargetID, 1);
        vehicle.AssignRaycastListener();
        TutorialTrigger.UndoWithModule(vehicle.RemoveRaycastListener);
    }

    [TActionCallBack]
    public void OpenVehicleSelectorOnType(ActionTrigger step)
    {
        if (string.IsNullOrEmpty(step.TargetID))
        {
            // The step stays where it is, as there is no card to show.
            Logger.LogError("ActionTrigger - OpenVehicleSelectorOnType - VehicleSelector TargetID is null!");
            return;
        }

        var shop = UIVehicleSelectorPanel.Instance;
        shop.LoopList.Set(route: null, setFilter: false, onChanged: null, () => shop.Hide());
        // The card is brought up from the callback of Show, not straight after the call, so it
        // doesn't depend on the list being ready when Show returns.
        shop.Show(1, () => shop.LoopList.ShowCardByName(TutorialUtils.GetPart(step.TargetID, 1)), onHide: null, useMask: true);
        GameInputManager.SetActiveVehicleSelectorButtons(false);
        GameInputManager.SetActiveVehicleSelectorScroll(false);
        shop.SearchVehicleType = "";
        // Doesn't wait for the player: the following step starts with the shop set up and its keys
        // and scrolling off.
        TutorialExecutionManager.NextState();
    }

    /// <summary>Only prepares the shop; the player opens it.</summary>
    [TActionCallBack]
    public void OpenShipSelectorOnTypeMaru()
    {
        // Without a current panel only the search is skipped; the input is still switched off and
        // the step still ends.
        UIShipSelectorPanel.Current?.SearchShipType = "Maru";
        GameInputManager.SetActiveShipSelectorButtons(false);
        GameInputManager.SetActiveShipSelectorScroll(false);
        TutorialExecutionManager.NextState();
    }

    [TActionCallBack]
    public void CloseVehicleSelector(ActionTrigger step)
    {
        var shop = UIVehicleSelectorPanel.Instance;
        // Hooked only around the press: the step ends if the selector hides before Press returns,
        // and a later closing doesn't count. If the card has no such key, Press does nothing and
        // the step remains.
        shop.OnHideSelector += TutorialExecutionManager.NextState;
        Press(TutorialTargets.VehicleCard, step);
        shop.OnHideSelector -= TutorialExecutionManager.NextState;
    }

    [TActionCallBack]
    public void CloseShipSelector(ActionTrigger step)
    {
        var shop = UIShipSelectorPanel.Instance;
        shop.OnHideSelector += TutorialExecutionManager.NextState;
        Press(TutorialTargets.ShipCard, step);
        shop.OnHideSelector -= TutorialExecutionManager.NextState;
    }

    /// <summary>
    /// Leaves the other buttons working, unlike the method of the same name in SubWaitForAction.
    /// </summary>
    private static void AwaitClick(string key) => TutorialTargets.Find(key)?.AssignClickListener(ignoreNextStage: false);

    private static void AwaitDelivery(TutorialElementEntity? icon)
    {
        // The first addition to the storage ends the step, whatever its kind or amount. An icon
        // without a facility hooks nothing.
        if (icon?.GetAsTransportable.Facility is { } place) EndStepAt(hook => place.OnAddToStorage += hook, hook => place.OnAddToStorage -= hook);
    }

    /// <summary>Also a key that the module has switched off for the player.</summary>
    private static void Press(UILoopListVehicleSelectorButtonHolder? card, ActionTrigger step) =>
        TutorialTargets.FindKey(card, step.TargetID)?.GetFirstBelow<Button>(evenInactive: true)?.Clicked.Raise();
}
