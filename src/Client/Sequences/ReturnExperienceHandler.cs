namespace Client.Sequences;

/// <summary>Shell: leads a player who was away to what has been finished meanwhile.</summary>
public sealed partial class ReturnExperienceHandler : SceneSingleton<ReturnExperienceHandler>
{
    public static bool IsActive => false;

    public bool ShouldRun() => false;
    public void Begin() { }
}
