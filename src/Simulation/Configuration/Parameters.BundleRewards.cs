using Newtonsoft.Json;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>One of the rewards of a bundle, an invitation or a gift.</summary>
    public class PlayerBundleReward : PlayerReward
    {
        /// <summary>Fuel and notes come from the server alone. A limit is never doubled: it says how far, not how much.</summary>
        public virtual void GiveReward(SandboxData sandbox, bool doublePurchaseValue, bool isPurchase)
        {
            var player = sandbox.Player!;
            var amount = doublePurchaseValue ? IntValue * 2 : IntValue;
            switch (Type)
            {
                case PlayerRewardType.DriverCount: RaiseDriverCount(player); break;
                case PlayerRewardType.FuelPoolCapacity: player.TemporaryFuelCapacity = IntValue; break;
                case PlayerRewardType.GarageCapacity: RaiseGarageLevel(player); break;
                case PlayerRewardType.Coins: player.Coins += amount; break;
                case PlayerRewardType.CoinsByNoteValue: player.Coins += player.GetCoinsEquivalent(amount); break;
                case PlayerRewardType.EventTickets: player.Events.Tickets += amount; break;
                case PlayerRewardType.Fuel when !sandbox.IsClient: player.AddFuel(amount, isPurchase); break;
                case PlayerRewardType.Notes when !sandbox.IsClient: player.Notes += amount; break;
                case PlayerRewardType.Fuel or PlayerRewardType.Notes or PlayerRewardType.RefuelAllVehicles: break;
                case PlayerRewardType.PlayerXP: player.Experience += amount; break;
                case PlayerRewardType.Token: player.AddToken(new(amount, PlayerToken.TokenType.Voyage), isPurchase); break;
                default: Logger.LogError($"{Type} not handled here (PlayerBundleReward)"); break;
            }
        }

        private void RaiseDriverCount(PlayerData player)
        {
            if (player.DriverCount >= IntValue) return;
            player.DriverCount = IntValue;
            if (player.IsClient) Presenters.Players.DriversChanged();
        }

        private void RaiseGarageLevel(PlayerData player)
        {
            var levels = Current.GarageLevelInfos;
            player.GarageLevelInfo = levels[Math.Min(levels.Count, player.GarageLevelInfo.Level + IntValue) - 1];
        }
    }

    public class VehicleBundleReward : PlayerBundleReward
    {
        public int LevelValue;
        public string? Variant;
        public string VehicleType = "";

        /// <summary>The vehicles come by an event of their own.</summary>
        public override void GiveReward(SandboxData sandbox, bool doublePurchaseValue, bool isPurchase) { }
    }

    public class BuildingBundleReward : PlayerBundleReward
    {
        public string BuildingType = "";

        public override void GiveReward(SandboxData sandbox, bool doublePurchaseValue, bool isPurchase) { }
    }

    public class ShipBundleReward : PlayerBundleReward
    {
        public int LevelValue;
        public string ShipType = "";

        public override void GiveReward(SandboxData sandbox, bool doublePurchaseValue, bool isPurchase) { }
    }

    public class PlayerBundleRewardJsonProxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public PlayerBundleReward BundleReward = new();
    }
}
