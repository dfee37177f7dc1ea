namespace Simulation.Friends;

/// <summary>What other players and the game have sent to the player.</summary>
public partial class Messages
{
    /// <summary>Adds the messages that are not here yet.</summary>
    public void AddRangeUnique(Messages messages) { }

    /// <summary>Thanks for the invitation that brought the player here.</summary>
    public void ConsumeInvitation() { }
}
