using Client.Tutorial.Modules.Triggers;
using Newtonsoft.Json;

namespace Client.Tutorial.Modules;

/// <summary>When a module of the guided start begins, and what it allows.</summary>
public sealed class ModuleInfo
{
    /// <summary>The name of its data file, its checkpoint and its reward.</summary>
    public string Name = "";
    public bool AllowFastForward;

    /// <summary>Towns go on ordering while it runs.</summary>
    public bool IsIgnoreRequestGeneration;

    /// <summary>Once begun it doesn't come back, finished or not.</summary>
    public bool IsRunOnce;
    public bool IsSkippable;
    public int TotalSteps;

    /// <summary>0, the steps that are checkpoints, and the number of steps. A module without the list doesn't start.</summary>
    public List<int>? CheckPointSteps;
    public List<TriggerContainer> Triggers = [];

    /// <summary>Only the first counts.</summary>
    [JsonIgnore] public Trigger? Trigger => Triggers?.FirstOrDefault()?.Trigger;

    public ModuleData? LoadData() => TutorialFileHelper.LoadData(Name);
}
