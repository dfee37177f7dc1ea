using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>What the player gets for coming back.</summary>
public sealed partial class PlayerData
{
    public Dictionary<Parameters.DeveloperGift, bool> DeveloperGiftsClaimed = [];

    private void ReadDailyRewards(Serialized data)
    {
        DeveloperGiftsClaimed = data.DeveloperGiftsClaimed ?? [];
    }

    public sealed partial class Serialized
    {
        public Dictionary<Parameters.DeveloperGift, bool>? DeveloperGiftsClaimed;

        private void WriteDailyRewards(PlayerData master)
        {
            DeveloperGiftsClaimed = master.DeveloperGiftsClaimed;
        }
    }
}
