namespace Client.Tutorial.Modules;

public sealed class TBundleElement
{
    public TutorialModule Module;

    /// <summary>The resource that holds the module's info.</summary>
    public string File = "";

    public ModuleInfo? LoadInfo() => TutorialFileHelper.Load<ModuleInfo>(File);
}
