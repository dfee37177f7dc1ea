namespace Client.Tutorial.Modules;

public sealed class EntryContainer : StepContainer
{
    /// <summary>Steps that serve authors; they don't run.</summary>
    public List<StepContainer> CreateSteps = [];
}
