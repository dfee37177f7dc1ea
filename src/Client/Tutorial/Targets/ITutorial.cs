namespace Client.Tutorial.Targets;

/// <summary>Something that the guided start can point at.</summary>
public interface ITutorial
{
    object GetObject();

    /// <summary>Runs when the player next taps it.</summary>
    void AssignListener(Action action);
}
