using Client.Tutorial.Targets;

namespace Client.Tutorial;

/// <summary>The guided start. There is none yet.</summary>
public static class TutorialTrigger
{
    public static bool IsActive => false;
    public static TutorialEntityDatabase EntityDatabase { get; } = new();
}
