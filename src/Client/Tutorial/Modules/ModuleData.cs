namespace Client.Tutorial.Modules;

/// <summary>Shell: the steps of one module of the guided start.</summary>
public sealed partial class ModuleData
{
    public string Name = "";
    public int Version;
}
