namespace Client.Sequences;

/// <summary>Plays the scenes that tell the player about something great, such as a new level. There are none yet.</summary>
public static class GameSequenceManager
{
    public static bool IsExecuting => false;
}
