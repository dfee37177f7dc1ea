namespace Client.Tutorial.Modules;

public sealed class ExitContainer : StepContainer
{
    /// <summary>For authors.</summary>
    public List<string> Entities = [];
}
