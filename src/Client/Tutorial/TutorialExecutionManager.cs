namespace Client.Tutorial;

/// <summary>Leads through the guided start, step by step. There is none yet.</summary>
public static class TutorialExecutionManager
{
    public static void NextState() { }
}
