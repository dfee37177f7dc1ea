namespace Client.Tutorial.Modules;

/// <summary>How a step of a module is counted.</summary>
public sealed class Analytics : StepComponent
{
    public bool Enabled = true;
    public bool IsSkipped;
    public int Number;
    public EventType Type;

    public enum EventType { Step, Entry, Exit }

    /// <summary>The facts that are reported, for the log.</summary>
    public object[] GetAnalytics(ModuleData module, bool isSkipped)
    {
        if (!Enabled) return ["Analytics disabled"];

        IsSkipped = isSkipped;
        object[] detail = Type == EventType.Step ? ["ModuleStep", Number] : ["IsSkipped", isSkipped];
        return [$"TutorialModule{Type}", "ModuleName", module.Name, "ModuleVersion", $"{module.Version}", .. detail];
    }
}
