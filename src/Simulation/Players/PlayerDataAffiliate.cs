namespace Simulation.Players;

/// <summary>A part of a player's record that knows whose it is.</summary>
public abstract class PlayerDataAffiliate(PlayerData player)
{
    public PlayerData Player { get; } = player;
    public bool IsClient { get; } = player.IsClient;
}
