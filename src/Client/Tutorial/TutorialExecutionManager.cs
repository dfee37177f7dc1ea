namespace Client.Tutorial;

/// <summary>Shell: leads through a module of the guided start, step by step.</summary>
public static class TutorialExecutionManager
{
    /// <summary>Counts the steps of the running module.</summary>
    public static int StateID => 0;

    /// <summary>Ends the running step at the end of the frame.</summary>
    public static void NextState() { }
}
