using Client.Tutorial.Authoring;
using Newtonsoft.Json;

namespace Client.Tutorial.Modules;

/// <summary>The steps of one module of the guided start.</summary>
public sealed class ModuleData
{
    public string Name = "";
    public int Version;
    public string BootstrapFilename = "Bootstrap_Main_singleplayer_sandbox";
    public int BootstrapVersion = -1;
    public bool IsSaved;

    /// <summary>Runs at every start, also when the module goes on from a checkpoint.</summary>
    [JsonProperty(Required = Required.DisallowNull)] public EntryContainer Entry = new();
    [JsonProperty(Required = Required.DisallowNull)] public Steps Steps = [];

    /// <summary>Runs once, whether the module was played or skipped.</summary>
    [JsonProperty(Required = Required.DisallowNull)] public ExitContainer Exit = new();
    public Entity.UIRoot? UI;

    [JsonIgnore] public bool HasBootstrap => BootstrapVersion > 0;

    public ModuleInfo? LoadInfo() => TutorialFileHelper.LoadInfo(Name);

    public void UpdateAnalytics()
    {
        (Entry.Analytics.Type, Exit.Analytics.Type) = (Analytics.EventType.Entry, Analytics.EventType.Exit);
        var counted = 0;
        foreach (var step in Steps) (step.Analytics.Type, step.Analytics.Number) = (Analytics.EventType.Step, step.Analytics.Enabled ? counted++ : -1);
    }

    /// <summary>Reads the check points of the module as it is stored.</summary>
    public List<int> GetCheckPoints() => TutorialFileHelper.LoadData(Name) is { Steps: var steps }
        ? [0, .. steps.Where(step => step.Checkpoint).Select(step => step.StepIndex), steps.Count]
        : [];

    /// <summary>Lists the things that the module creates, and the keys of screens that it can point at. The latter become its <see cref="UI"/>.</summary>
    public Entities GetDatabaseEntities()
    {
        UI = Entity.UIRoot.CreateForGame();
        return
        [
            .. ListCreated(Entry, -1)
                .Concat(Steps.SelectMany(ListCreated))
                .Concat(ListCreated(Exit, ListCreated(Exit, 0).Count()))
                .Concat(UI.GetElements())
                .Select(entity => new EntityContainer { Entity = entity }),
        ];
    }

    private static IEnumerable<Entity?> ListCreated(StepContainer step, int number) =>
        step.DatabaseComponent.Get<Database>()?.Datas.Select((entry, index) => entry.GetEntity($"{number}_{index}")) ?? [];
}
