/*
 * Checks one tutorial module, given as its info, its data and a serialized start world, and
 * describes each rule it finds broken in a short sentence. FindFaults runs the checks in turn and
 * returns the list that they share. A check reports through Want, which adds a fault and goes on
 * instead of throwing, so one run can show several. Know looks names up among the actions of
 * TActionsReflect and the known targets. The list isn't emptied, so a second call of FindFaults on
 * the same object would add the same faults again.
 */
using System.Reflection;
using Client.Cameras;
using Client.Tutorial.Handlers;
using Client.Tutorial.Modules;
using Client.Tutorial.Modules.Triggers;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Module = Client.Tutorial.Authoring.Module;

namespace Client.Tests.Tutorial;

/// <summary>The rules that a module must keep so that it can be played to its end, left anywhere, and skipped.</summary>
internal sealed class ModuleRules(ModuleInfo info, ModuleData data, SandboxData.Serialized start)
{
    /// <summary>Switches that the end of a module leaves as they are, with the value that is the game's own.</summary>
    private static readonly Dictionary<string, string> Lasting = new()
    {
        ["SetPostponedLevelUpSequence"] = "False",
        ["SetVehiclesWaiting"] = "False",
        ["SetSelectorSearchType"] = "",
        ["SetActiveHUDIcon"] = "True 0",
        ["SetActiveGrayOut"] = "True",
        ["SetActiveWorldHUD"] = "True",
        ["SetIgnoreSelectorClickOutside"] = "False",
        ["SetIgnoreClearHideVehicleContextMenu"] = "False",
        ["SetIgnoreFlagsForCityOverlay"] = "0",
        ["SetAllowCityPulse"] = "False",
    };

    private readonly List<string> _faults = [];
    /// <summary>
    /// Joins the entities of the start world with those that the module's own data brings, so that
    /// a step may point at either.
    /// </summary>
    private readonly HashSet<string> _targets = [.. Module.GetEntities([.. Module.ReadBootstrap(start), .. data.GetDatabaseEntities()], null)];

    public List<string> FindFaults()
    {
        CheckCounts();
        CheckTrigger();
        // The entry and the exit name actions and targets too. CheckCourse leaves them out, as it
        // asks how a step ends and what came before it.
        foreach (var step in data.Steps.Prepend(data.Entry).Append(data.Exit)) CheckNames(step);
        foreach (var step in data.Steps) CheckCourse(step);
        CheckEntryAndExit();
        return _faults;
    }

    private static List<State.Data> Switches(StepContainer step) => step.StateComponent.Get<State>()?.Datas ?? [];
    private static List<Database.Data> Changes(StepContainer step) => step.DatabaseComponent.Get<Database>()?.Datas ?? [];
    private static List<Camera.Data> Moves(StepContainer step) => step.CameraComponent.Get<Camera>()?.Datas ?? [];
    private static List<Indicator.IndicatorData> Pointers(StepContainer step) => step.IndicatorComponent.Get<Indicator>()?.Datas ?? [];
    private static string Values(State.Data entry) => string.Join(' ', entry.Params);

    private void Want(bool holds, string fault)
    {
        if (!holds) _faults.Add(fault);
    }

    private void CheckCounts()
    {
        Want(info.Name == data.Name, "its files have different names");
        // StepIndex has to be the position counted from 0, because CheckCourse uses it to take the
        // steps up to its own.
        Want(data.Steps.Index().All(at => at.Item.Enable && at.Item.StepIndex == at.Index), "a step is switched off or out of place");
        // Expects 0, the marked steps and the number of steps: five steps with a mark on step 2
        // give 0, 2, 5. A missing list is a fault as well.
        int[] checkpoints = [0, .. data.Steps.Where(step => step.Checkpoint).Select(step => step.StepIndex), data.Steps.Count];
        Want(info.CheckPointSteps?.SequenceEqual(checkpoints) == true, "its list of checkpoints is wrong");
    }

    private void CheckTrigger()
    {
        var isForAnyLevel = info.Trigger is SeaportUnlockTrigger or AllianceUnlockedTrigger or SelectLargeRequestTrigger;
        // Holds both ways: the three triggers above need an unlimited range, and another trigger
        // must have a limited one. Without a trigger the left side is null, which equals neither,
        // so that is a fault too.
        Want(info.Trigger?.LevelRange.IsUnlimited == isForAnyLevel, "its range of levels keeps it from being heard");
        Want(info.Trigger is not (RequestCompletedTrigger or ReviewDialogCompletedTrigger or VehicleAssignTrigger), "its trigger never comes");
    }

    private void CheckNames(StepContainer step)
    {
        foreach (var change in Changes(step)) CheckChange(change);
        foreach (var move in Moves(step)) Know(TActionsReflect.GetCameraActions(), move.ActionID, move.TargetID);
        foreach (var pointer in Pointers(step)) Know(TActionsReflect.GetIndicatorActions(), pointer.ActionID, pointer.TargetID);
        foreach (var entry in Switches(step)) CheckSwitch(entry);
        if (step.Step is WaitForAction wait) Know(TActionsReflect.GetSubWaitForActions(), wait.ActionID, wait.TargetID);
        if (step.Step is ActionTrigger trigger) Know(TActionsReflect.GetSubTriggerActions(), trigger.ActionID, trigger.TargetID);
        if (step.DialogComponent.Get<Dialog>() is not { } dialog) return;

        Know(TActionsReflect.GetDialogActions(), dialog.Settings.ActionID, null);
        foreach (var line in dialog.Datas) Want(Texts.TryTranslate(line.Key).Length > 0, $"there is no term {line.Key}");
    }

    private MethodInfo? Know(List<MethodInfo> actions, string? actionID, string? target)
    {
        var action = actions.Find(method => method.Name == actionID);
        Want(action is not null, $"there is no action {actionID}");
        // A vehicle type can be a target without being an entity: Vehicle_Van, say, splits into
        // two parts, and the second must be a known type. A name with more parts has to be among
        // the targets.
        var isVehicleType = target?.Split('_') is ["Vehicle", var type] && Parameters.Current.VehicleInfos.ContainsKey(type);
        Want(target is null || isVehicleType || _targets.Contains(target), $"there is no target {target}");
        return action;
    }

    private void CheckChange(Database.Data change)
    {
        var request = change.Entity as Database.DatabaseEntity.DatabaseRequest;
        Know(TActionsReflect.GetDatabaseActions(), change.ActionID, request?.TargetID);
        Want(request is null || Parameters.Current.TransportableInfos.ContainsKey(request.Type), $"there is no good {request?.Type}");
        if (change.Entity is Database.DatabaseEntity.DatabaseVehicle vehicle)
            Want(Parameters.Current.VehicleInfos.ContainsKey(vehicle.Type), $"there is no vehicle {vehicle.Type}");
    }

    private void CheckSwitch(State.Data entry)
    {
        if (Know(TActionsReflect.GetHUDDeclarations(), entry.ActionID, null) is not { } action) return;

        // The values that are read aren't used; what counts is whether reading them throws.
        try { ActionTable.ReadParams(action, entry.Params); }
        catch (Exception e) when (e is ArgumentException or FormatException) { _faults.Add($"the parameters of {entry.ActionID} don't fit"); }
    }

    private void CheckCourse(StepContainer step)
    {
        var (words, end) = (step.DialogComponent.Get<Dialog>()?.Settings, (step.Step as TriggerStep)?.ActionID);
        var otherEnds = Moves(step).Count(move => move.ActionID == "MoveTo_NextStage") + (words?.ActionID?.StartsWith("Notification") == true ? 1 : 0);
        // Exactly one end is wanted: a trigger, a camera move to the next stage or a notification.
        // A trigger together with a notification makes 2, a step with none of them 0, and both are
        // faults.
        Want((end is null ? 0 : 1) + otherEnds == 1, "a step has no end, or several");
        Want(end != "DialogLeftCompleted" || words is { RequireInput: true }, "a step waits for words that don't end");
        Want(end != "RequestCompletedClicked", "a step waits for what never comes");
        Want(!Moves(step).Exists(move => move.ActionID == "FollowTo") || !Switches(step).Exists(entry => entry.ActionID == "ClearSelectionAndContext"),
            "a step ends its own following");

        // Switches and camera moves are taken to stay in force over later steps, so what holds
        // here is the last one set by the entry or by steps 0 up to this one. For step 2 that
        // means four containers.
        var before = data.Steps.Take(step.StepIndex + 1).Prepend(data.Entry).ToList();
        var isBackIgnored = before.SelectMany(Switches)
            .LastOrDefault(entry => entry.ActionID == "SetActiveIgnoreBackButton") is { } last && Values(last) == "True";
        Want(!isBackIgnored || !Pointers(step).Exists(pointer => pointer.ActionID == "PointerUIElement"), "a click on a bubble is swallowed");
        var isFrozen = before.SelectMany(Moves).LastOrDefault().Behaviour == CameraBehaviour.Freeze;
        Want(end != "RouteBuilderConfirmBtnClicked" || isFrozen, "a drag can drop the building");
        // The first step counts as a checkpoint even without the mark, in line with the 0 that
        // opens the list in CheckCounts.
        if (!step.Checkpoint && step.StepIndex > 0) return;

        Want(words is { ActionID: "LeftSide", RequireInput: true }, "a checkpoint has no way out");
        Want(Pointers(step).Count == 0 && !Moves(step).Exists(move => move.ActionID == "FollowTo"), "a checkpoint needs what a restart loses");
    }

    private void CheckEntryAndExit()
    {
        Want(Changes(data.Entry).Count == 0, "the entry gives something at every restart");
        Want(data.Steps.SelectMany(Changes).All(change => change.ActionID is "CreateVehicle" or "CreateRequest"), "a present stands outside the exit");
        Want(!Switches(data.Entry).Exists(entry => entry.ActionID is "SetActiveRaycast" or "SetActiveAllButtons"), "the entry opens what closes after it");
        Want(Switches(data.Entry).Exists(entry => entry.ActionID == "SetPostponedLevelUpSequence" && Values(entry) == "True"), "a level may come in between");

        // A lasting switch that the entry or a step touches, to whatever value, has to be set in
        // the exit to the value in Lasting. Distinct makes one fault of a switch used several
        // times.
        foreach (var name in data.Steps.Prepend(data.Entry).SelectMany(Switches).Select(entry => entry.ActionID!).Where(Lasting.ContainsKey).Distinct())
            Want(Switches(data.Exit).Exists(entry => entry.ActionID == name && Values(entry) == Lasting[name]), $"the exit doesn't restore {name}");
    }
}
