namespace Simulation.Friends;

/// <summary>The friend who brought the player here.</summary>
public class InviteData
{
    /// <summary>The player has got the reward for having come.</summary>
    public bool Claimed;

    public string? FromPlayerID;

    /// <summary>The way that the invitation took.</summary>
    public string? Source;
}
