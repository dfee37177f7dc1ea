namespace Client.Tutorial.Modules;

public sealed class EntryContainer : StepContainer
{
    /// <summary>For authors; they don't run.</summary>
    public List<StepContainer> CreateSteps = [];
}
