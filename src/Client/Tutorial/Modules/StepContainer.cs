using Newtonsoft.Json;

namespace Client.Tutorial.Modules;

/// <summary>One step of a module: its changes, its words, its pictures, and the thing that it waits for.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class StepContainer
{
    public string? Name;
    public int StepIndex;

    /// <summary>Without it the step is neither run nor skipped.</summary>
    public bool Enable;

    /// <summary>A module that was left goes on from the last of these.</summary>
    public bool Checkpoint;

    /// <summary>Reaching this step counts as reaching the next checkpoint.</summary>
    public bool GoTo;
    public Analytics Analytics = new();
    public ComponentContainer DatabaseComponent = new();
    public ComponentContainer DialogComponent = new();
    public ComponentContainer IndicatorComponent = new();
    public ComponentContainer CameraComponent = new();
    public ComponentContainer StateComponent = new();
    public Step? Step;

    public StepContainer Copy() => TutorialFileHelper.Read<StepContainer>(TutorialFileHelper.Write<StepContainer>(this))!;
}
