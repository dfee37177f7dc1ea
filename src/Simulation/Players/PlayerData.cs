using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>Everything that belongs to one player.</summary>
public partial class PlayerData
{
    /// <summary>The level of each type that the player unlocked ahead of time.</summary>
    public Dictionary<string, int> VehicleUnlocks = [];

    public Dictionary<string, int> ShipUnlocks = [];
    public int UnlockedSeaportLevel;
    public Parameters.PlayerLevelInfo LevelInfo = null!;
}
