namespace Client.Tutorial.Modules;

public sealed class ExitContainer : StepContainer
{
    /// <summary>Names that serve authors.</summary>
    public List<string> Entities = [];
}
