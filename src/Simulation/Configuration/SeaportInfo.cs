using Simulation.Players;

namespace Simulation.Configuration;

public class SeaportInfo
{
    public List<SeaportLevelInfo> LevelInfos = [];

    /// <summary>Unlike ships and vehicles, a seaport may be set back to a lower level.</summary>
    public void SetUnlockLevel(PlayerData player, int level) => player.UnlockedSeaportLevel = level;
}
