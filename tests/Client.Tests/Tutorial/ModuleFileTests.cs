/*
 * Checks the tutorial modules and the tools for writing them. The shipped modules must pass the
 * module rules without a fault, and deliberately broken versions of Module1 must each be reported
 * with a telling message. Other tests cover reading malformed JSON, copying steps, finding
 * entities by path and turning target names into keys. The rules compare a module with the
 * starting world, which is read from the bundled sandbox file.
 */
using Client.Tests.Widgets;
using Client.Tutorial;
using Client.Tutorial.Authoring;
using Client.Tutorial.Modules;
using Client.Tutorial.Modules.Triggers;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Model;

namespace Client.Tests.Tutorial;

public sealed class ModuleFileTests : WidgetTest
{
    /// <summary>
    /// Each entry pairs a piece of the expected fault text with a change that causes it. The
    /// changes address steps by index, so reordering the steps of Module1 means adjusting them
    /// here.
    /// </summary>
    private static readonly Breakage[] Breakages =
    [
        new("switched off", (_, data) => data.Steps[2].Enable = false),
        new("list of checkpoints", (_, data) => data.Steps[7].Checkpoint = false),
        new("no action Wobble", (_, data) => ((TriggerStep)data.Steps[1].Step!).ActionID = "Wobble"),
        new("no target City_7", (_, data) => ((TriggerStep)data.Steps[1].Step!).TargetID = "City_7"),
        new("no term", (_, data) => data.Steps[1].DialogComponent.Get<Dialog>()!.Datas[0] = new() { Key = "Tutorial/UNSAID" }),
        new("don't fit", (_, data) => Switches(data.Steps[2])[0].Params = ["perhaps"]),
        new("range of levels", (info, _) => info.Trigger!.LevelRange = new()),
        new("never comes", (info, _) => info.Triggers[0].Trigger = new VehicleAssignTrigger { LevelRange = info.Trigger!.LevelRange }),
        new("no end", (_, data) => data.Steps[3].Step = null),
        new("words that don't end", (_, data) => data.Steps[0].DialogComponent.Get<Dialog>()!.Settings.RequireInput = false),
        new("no way out", (_, data) => data.Steps[3].Checkpoint = true),
        new("at every restart", (_, data) => data.Entry.DatabaseComponent = data.Steps[0].DatabaseComponent),
        new("doesn't restore SetVehiclesWaiting", (_, data) => Switches(data.Exit).RemoveAll(entry => entry.ActionID == "SetVehiclesWaiting")),
        new("its own following", (_, data) => Switches(data.Steps[5]).Add(new() { ActionID = "ClearSelectionAndContext" })),
        new("swallowed", (_, data) => Switches(data.Steps[2]).Add(new() { ActionID = "SetActiveIgnoreBackButton", Params = [true] })),
    ];

    /// <summary>
    /// Parsed anew at each use, so a check can't be affected by what another did to the world.
    /// </summary>
    private static SandboxData.Serialized StartWorld =>
        JSON.From<SandboxData.Serialized>(Resources.Load<TextAsset>("Bootstrap_Main_singleplayer_sandbox")!.Text)!;

    [Test]
    public void TheGamesModulesKeepTheRules()
    {
        var start = StartWorld;
        List<ModuleInfo> modules = [.. TutorialTrigger.GetTutorialScriptBundle()!.TutorialBundle.Modules.Select(element => element.LoadInfo()!)];
        var byLevel = modules.Where(info => info.Trigger is GameStartedTrigger or LevelUpTrigger).Select(info => info.Trigger!.LevelRange);

        // Faults carry the name of their module, so a failure lists every broken module at once.
        Assert.That(modules.SelectMany(info => new ModuleRules(info, info.LoadData()!, start).FindFaults().Select(fault => $"{info.Name}: {fault}")), Is.Empty);
        // Both ends of a range count, so levels 3 to 5 give 3, 4 and 5. Uniqueness means that no
        // level starts two modules.
        Assert.That(byLevel.SelectMany(range => Enumerable.Range(range.StartLevel, range.EndLevel - range.StartLevel + 1)), Is.Unique);
        Assert.That(Parameters.Current.TutorialCompletionRewards.Select(reward => reward.ModuleName),
            Is.SubsetOf(modules.Select(info => info.Name).Except(["Module1"])), "the first one ends in a level");
        Assert.That(TutorialTrigger.GetModuleInfo(TutorialModule.Module2)!.Name, Is.EqualTo("Module2Short"));
    }

    [TestCaseSource(nameof(Breakages))]
    public void ABrokenModuleIsFound(Breakage breakage)
    {
        var (info, data) = (TutorialFileHelper.LoadInfo("Module1")!, TutorialFileHelper.LoadData("Module1")!);
        // The change edits the loaded objects in place, so it has to come before the rules look at
        // them.
        breakage.Do(info, data);

        // One change may break several rules, so other faults are allowed beside the expected one.
        Assert.That(new ModuleRules(info, data, StartWorld).FindFaults(), Has.Some.Contains(breakage.Fault));
    }

    /// <summary>
    /// The cases are a step without a type, types that are refused where they stand, a null exit
    /// and a text that is cut off. All must end in a JSON exception or one derived from it, not in
    /// a half-read module.
    /// </summary>
    [TestCase("""{"Steps": [{"Step": {"ActionID": "Select"}}]}""")]
    [TestCase("""{"Steps": [{"Step": {"ActionID": "Select", "$type": "QEL.Tutorial.WaitForAction, Client"}}]}""")]
    [TestCase("""{"Steps": [{"Step": {"$type": "QEL.Tutorial.Camera, Client"}}]}""")]
    [TestCase("""{"Entry": {"StateComponent": {"Component": {"$type": "QEL.Tutorial.State, Client", "Datas": [{"Params": [{"$type": "System.Random, System.Private.CoreLib"}]}]}}}}""")]
    [TestCase("""{"Exit": null}""")]
    [TestCase("""{"Steps": [""")]
    public void AMalformedFileIsRefused(string json) =>
        Assert.That(() => TutorialFileHelper.Read<ModuleData>(json), Throws.InstanceOf<Newtonsoft.Json.JsonException>());

    [Test]
    public void ACopyOfAStepKeepsItsKindsAndIsCountedAnew()
    {
        var data = TutorialFileHelper.LoadData("Module1")!;
        // A step without analytics gets -1 and uses up no number, so the next one is 1 and the
        // copy, ninth in the list, gets 7.
        data.Steps[1].Analytics.Enabled = false;

        var copy = data.Steps[0].Copy();
        data.Steps.Add(copy, data);

        Assert.That(copy.DatabaseComponent.Get<Database>()!.Datas.Select(entry => entry.GetEntity("8_0")!.ID),
            Is.EqualTo(new[] { "Vehicle_Haicee_8_0", "City_1005_g8_0" }));
        Assert.That(data.Steps.Select(step => step.Analytics.Number), Is.EqualTo(new[] { 0, -1, 1, 2, 3, 4, 5, 6, 7 }));
        // The copied first step is a checkpoint, so its copy at index 8 becomes one too.
        Assert.That(data.GetCheckPoints(), Is.EqualTo(new[] { 0, 4, 7, 8 }));
    }

    [Test]
    public void AnAuthorFindsThingsByTheirPaths()
    {
        Entities all = [.. Module.ReadBootstrap(StartWorld), .. new ModuleData().GetDatabaseEntities()];
        var paths = Module.GetEntitiesDict(all, null);
        var orchard = Module.GetParents(all, "Facility_105").Single();

        Assert.That(paths["City_1005"], Is.EqualTo("City/Merribrook (City_1005)"));
        Assert.That(paths["Export_Facility_105_0"], Is.EqualTo("Export/Apple orchard/Apples (Export_Facility_105_0)"));
        // The selector is listed only under its prefixed key, not under its bare id.
        Assert.That((paths.ContainsKey("Buy_VehicleSelector"), paths.ContainsKey("VehicleSelector")), Is.EqualTo((true, false)));
        Assert.That(Module.GetChildren(all, orchard, "All").Select(child => $"{child}"), Is.EqualTo(new[] { "Apples" }));
        Assert.That(Module.GetChildren(all, orchard, "Export"), Is.Empty, "the filter is for the parent");
        // Only the set of markers counts here, not their order.
        Assert.That(Module.GetOther(all, "Lane").Select(marker => marker.ID), Is.EquivalentTo(new[] { "Marker_HenLane", "Marker_JuiceLane" }));
    }

    /// <summary>
    /// The kind and a trailing index are dropped, so "Export_Facility_12_0" gives "12", while an
    /// ingredient keeps a lower-case prefix. Selector targets lose their ending instead, and a
    /// marker has no key.
    /// </summary>
    [TestCase("City_1005", "1005")]
    [TestCase("Export_Facility_12_0", "12")]
    [TestCase("Ingredient_Facility_12_0", "ingredient_12")]
    [TestCase("AllBooster_RoadBoosterSelector", "AllBooster")]
    [TestCase("AllBooster_0_RoadBoosterSelector", "AllBooster_0")]
    [TestCase("ShipBuy_ShipSelector", "ShipBuy")]
    [TestCase("Shipyard_UISeaport", "Shipyard")]
    [TestCase("Seaport_Seaport1", "Seaport1")]
    [TestCase("Marker_Hens", "")]
    public void ATargetNamesItsKey(string target, string key) => Assert.That(TutorialUtils.IDFromStringKey(target), Is.EqualTo(key));

    /// <summary>
    /// Returns the step's own list, so adding or removing entries changes the module itself.
    /// </summary>
    private static List<State.Data> Switches(StepContainer step) => step.StateComponent.Get<State>()!.Datas;

    public sealed record Breakage(string Fault, Action<ModuleInfo, ModuleData> Do)
    {
        /// <summary>
        /// NUnit names the cases by this text, so a failing one is known by its fault.
        /// </summary>
        public override string ToString() => Fault;
    }
}
