/*
 * Waits for the player to open or close a panel, finish a dialog, click a key or put vehicles on a
 * route, and then calls NextState. AwaitClick switches off the buttons and listens on one element,
 * AwaitHide and AwaitSpeaker hook the end of a dialog, and AwaitVehicles listens to the route
 * creator's tray. Hooks that are set by hand here are also undone with the module, so that one
 * broken off early doesn't move a later one on.
 */
using Client.Alliances;
using Client.Companies;
using Client.Garage;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Jobs;
using Client.LiveEvents;
using Client.Routes;
using Client.Shopping;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Engine.Interface;
using Simulation.Inventories;
using Simulation.Model;

namespace Client.Tutorial.Handlers;

/// <summary>Ends a step when the player has done something on a screen.</summary>
public sealed class SubWaitForAction : TSubActionsBase
{
    /// <summary>
    /// Counts vehicles on any route, not only on the one being edited.
    /// </summary>
    public const int TUTORIAL_VEHICLE_COUNT = 3;

    private const int OnRouteTab = 1;

    /// <summary>
    /// The first vehicle added ends the step, and other handlers of OnVehicleAdd are dropped.
    /// </summary>
    [TActionCallBack] public void AddVehicleOnRoute() => AwaitVehicles(isEnough: static () => true, replaces: true);

    [TActionCallBack]
    public void AddVehicleOnRouteDora()
    {
        // The wait itself accepts any vehicle; the type is left to ForceOnVehicleType.
        AddVehicleOnRoute();
        UIRouteCreatorPanel.Instance.ForceOnVehicleType("Dora");
    }

    /// <summary>
    /// Counted anew at each addition, over all the client's vehicles that have a route and can
    /// carry "Universal". With two already on routes, the next such vehicle ends the step; with
    /// three already there, it still takes one more addition, since nothing is checked before.
    /// </summary>
    [TActionCallBack]
    public void AddAllVehiclesOnRoute() => AwaitVehicles(replaces: false, isEnough: static () => SandboxData.Client!.VehicleList
        .Count(vehicle => vehicle.Route is not null && vehicle.TypeInfo.CargoResources.Contains("Universal")) >= TUTORIAL_VEHICLE_COUNT);

    [TActionCallBack] public void AlliancePanelOpened() => EndStepsAt(hook => UIAlliancesPanel.Current?.TutorialShowTrigger = hook);
    [TActionCallBack] public void EventsPanelOpened() => EndStepsAt(hook => UIEventPanel.Current?.TutorialShowTrigger = hook);
    [TActionCallBack] public void GoalsContractsPanelOpened() => EndStepsAt(hook => UIJobsContractsPanel.Current?.TutorialShowTrigger = hook);
    /// <summary>
    /// The trigger is static, so it can be hooked before any shop exists.
    /// </summary>
    [TActionCallBack] public void BuildMenuOpened() => EndStepAt(hook => UIGameShop.TutorialShowTrigger += hook, hook => UIGameShop.TutorialShowTrigger -= hook);
    /// <summary>
    /// Ends when the shop closes, which choosing a card is expected to cause; the card itself isn't
    /// checked.
    /// </summary>
    [TActionCallBack] public void SelectFacilityCard() => AwaitHide(UIGameShop.Instance);
    [TActionCallBack] public void CloseRouteCreator() => AwaitHide(UIRouteCreatorPanel.Instance);
    [TActionCallBack] public void DialogLeftCompleted() => AwaitSpeaker(TutorialDialogManager.Left);
    [TActionCallBack] public void DialogRightCompleted() => AwaitSpeaker(TutorialDialogManager.Right);

    [TActionCallBack]
    public void NameCreatorCompleted()
    {
        var dialog = UICompanyInformationDialog.Instance;
        EndStepAt(hook => dialog.OnHideCallback += hook, hook => dialog.OnHideCallback -= hook);
    }

    [TActionCallBack]
    public void FacilityBuildMenuTierOpened()
    {
        // Comes before the lookup, so that the tier key is sought among the facilities.
        UIGameShop.Instance.SetSelectedTypeAsFacilities();
        TutorialTargets.Wrap(TutorialTargets.FacilityTier)?.AssignClickListener(ignoreNextStage: false);
    }

    [TActionCallBack]
    public void Select(WaitForAction step)
    {
        var (target, key) = (step.TargetID ?? "", TutorialUtils.IDFromStringKey(step.TargetID));
        // The words in the TargetID choose where to search: "VehicleSelector" is tested first,
        // then "ShipSelector", and any other text is looked up by its id alone. A null TargetID
        // counts as empty text for these tests.
        if (target.Contains("VehicleSelector")) AwaitClick(FindKey(TutorialTargets.VehicleCard, "VehicleSelector"));
        else if (target.Contains("ShipSelector")) AwaitClick(FindKey(TutorialTargets.ShipCard, "ShipSelector"));
        else AwaitClick(TutorialTargets.Find(key).OrComplain($"id: {key} doesnt exist in the database"));

        // A missing card holder gives null without a word; a holder that lacks the key is
        // reported.
        TutorialElementEntity? FindKey(UILoopListVehicleSelectorButtonHolder? card, string shop) =>
            card is null ? null : TutorialTargets.Wrap(card.GetTargetBtn(key).OrComplain($"{shop} btn is null!"));
    }

    [TActionCallBack] public void SelectFirstAcceptableTD() => AwaitClick(TutorialTargets.Wrap(TutorialTargets.FirstAcceptableDeal));
    [TActionCallBack] public void SelectSelectedAcceptableTD() => AwaitClick(TutorialTargets.Wrap(TutorialTargets.SelectedDealAccept));
    [TActionCallBack] public void SelectJuicery() => AwaitClick(TutorialTargets.FirstIngredient);

    [TActionCallBack]
    public void SelectPickUpPointer()
    {
        if (TutorialTargets.LendPickUpProblem() is not { } warning) return;

        // Set before the listener is attached, so the first click already opens the tooltip.
        warning.OnBtnClickCallback = () => warning.GetAsSceneObject.GetAbove<UITooltipTarget>()?.ExternalShow();
        warning.AssignClickListener(ignoreNextStage: false);
    }

    [TActionCallBack]
    public void RoadAllBooster() =>
        AwaitClick(TutorialTargets.Find("AllBooster").OrComplain("Tutorial - SubWaitForAction - RoadAllBooster - element is null!"));

    /// <summary>The booster is a present: in a module the price key itself buys nothing.</summary>
    [TActionCallBack]
    public void UseRoadBoosterAll()
    {
        GameInputManager.SetActiveButtonsEnabled(false);
        var key = TutorialTargets.Find("AllBooster_0").OrComplain("Tutorial - SubWaitForAction - UseRoadBoosterAll - element is null!");
        // Takes the key over before the callback is set, so that the click gives the booster and
        // doesn't start a purchase.
        key?.AssignOnlyMyListener();
        // Activates the first starter booster; an empty list, or a first entry of another kind,
        // activates nothing.
        key?.OnBtnClickCallback = static () => (DatabaseActions.ListStarterBoosters().FirstOrDefault() as BoosterItem)?.Activate();
    }

    /// <summary>Nothing else takes clicks meanwhile.</summary>
    private static void AwaitClick(TutorialElementEntity? element)
    {
        // Comes first, because a general switch-off after the listener is attached could shut the
        // awaited element too.
        GameInputManager.SetActiveButtonsEnabled(false);
        element?.AssignClickListener(ignoreNextStage: false);
    }

    private static void AwaitSpeaker(int side)
    {
        var box = TutorialDialogManager.Instance.GetDialogCharacterBox(side);
        EndStepAt(hook => box.OnEndDialog += hook, hook => box.OnEndDialog -= hook);
    }

    private static void AwaitHide(UIDialog dialog)
    {
        dialog.OnHide += Hidden;
        TutorialTrigger.UndoWithModule(() => dialog.OnHide -= Hidden);

        // Only drops the argument that OnHide passes. Being a named function, it can be taken off
        // again, which a second lambda could not do.
        static void Hidden(UIDialog _) => TutorialExecutionManager.NextState();
    }

    /// <summary>The tray works meanwhile, but only with the cards of the garage.</summary>
    private static void AwaitVehicles(Func<bool> isEnough, bool replaces)
    {
        var tray = UIRouteCreatorPanel.Instance;
        var receiver = tray.Object.GetAbove<HitReceiver>()!;
        receiver.Enabled = true;
        tray.TabController.TabParentSetActive(OnRouteTab, false);
        // Assigning Added alone discards the handlers that were there; adding it keeps them, and
        // they run before it.
        UIRouteCreatorPanel.OnVehicleAdd = replaces ? Added : UIRouteCreatorPanel.OnVehicleAdd + Added;
        TutorialTrigger.UndoWithModule(Unhook);

        void Added()
        {
            if (!isEnough()) return;

            receiver.Enabled = false;
            // Must come before NextState: the following step may wait for vehicles as well and
            // hide the tab again, and a late Unhook would bring it back.
            Unhook();
            TutorialExecutionManager.NextState();
        }

        // May run twice, once on success and once with the module. The second run finds no handler
        // to remove and shows a tab that is already shown.
        void Unhook()
        {
            tray.TabController.TabParentSetActive(OnRouteTab, true);
            UIRouteCreatorPanel.OnVehicleAdd -= Added;
        }
    }
}
