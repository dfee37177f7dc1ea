namespace Client.Tutorial.Modules;

/// <summary>Shell: when a module of the guided start begins, and what it allows.</summary>
public sealed partial class ModuleInfo
{
    public string Name = "";
}
