/*
 * Hands one reward to a player and tells whether its type is supported. GiveReward switches on
 * Type and changes the sandbox's player directly; IsValid accepts the same types and logs the rest
 * through Want. Both are virtual, so a subclass can bring its own rewards, and the JSON proxy
 * keeps the subclass through saving and loading. A type added to GiveReward must be added to
 * IsValid too.
 */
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
            // An IntValue of 50 becomes 100 when doubled; the cases for limits use IntValue
            // itself.
            var amount = doublePurchaseValue ? IntValue * 2 : IntValue;
            switch (Type)
            {
                case PlayerRewardType.DriverCount: RaiseDriverCount(player); break;
                // Assigned outright, unlike the driver count, so a lower value replaces a higher
                // one.
                case PlayerRewardType.FuelPoolCapacity: player.TemporaryFuelCapacity = IntValue; break;
                case PlayerRewardType.GarageCapacity: RaiseGarageLevel(player); break;
                case PlayerRewardType.Coins: player.Coins += amount; break;
                // The amount counts notes here and is doubled before it is turned into coins.
                case PlayerRewardType.CoinsByNoteValue: player.Coins += player.GetCoinsEquivalent(amount); break;
                case PlayerRewardType.EventTickets: player.Events.Tickets += amount; break;
                case PlayerRewardType.Fuel when !sandbox.IsClient: player.Fuel += amount; break;
                case PlayerRewardType.Notes when !sandbox.IsClient: player.Notes += amount; break;
                // Catches fuel and notes on a client, where the guards above fail, so that they
                // are not logged as unhandled. RefuelAllVehicles is accepted but changes nothing
                // here.
                case PlayerRewardType.Fuel or PlayerRewardType.Notes or PlayerRewardType.RefuelAllVehicles: break;
                case PlayerRewardType.PlayerXP: player.Experience += amount; break;
                case PlayerRewardType.Token: player.AddToken(new(amount, PlayerToken.TokenType.Voyage), isPurchase); break;
                default: Logger.LogError($"{Type} not handled here (PlayerBundleReward)"); break;
            }
        }

        /// <summary>Says in the log what is wrong with it.</summary>
        public virtual bool IsValid() => Want(
            Type is PlayerRewardType.DriverCount or PlayerRewardType.FuelPoolCapacity or PlayerRewardType.GarageCapacity or PlayerRewardType.Coins
                or PlayerRewardType.CoinsByNoteValue or PlayerRewardType.EventTickets or PlayerRewardType.Fuel or PlayerRewardType.Notes
                or PlayerRewardType.PlayerXP or PlayerRewardType.RefuelAllVehicles or PlayerRewardType.Token,
            Type, "is unsupported for PlayerBundleReward");

        public virtual string GetDescription() => "";

        /// <summary>The level, for what has one.</summary>
        public virtual bool HasExtraValue(out int value)
        {
            value = 0;
            return false;
        }

        protected static bool Want(bool isRight, params object?[] complaint)
        {
            // The result is handed back unchanged, so a check can be returned or chained while it
            // logs its own failure.
            if (!isRight) Logger.LogErrorNoTrace(nameof(Parameters), complaint);
            return isRight;
        }

        private void RaiseDriverCount(PlayerData player)
        {
            // IntValue is a target, not an addition: 5 raises 3 drivers to 5, and 2 leaves them at
            // 3.
            if (player.DriverCount >= IntValue) return;
            player.DriverCount = IntValue;
            if (player.IsClient) Presenters.Players.DriversChanged();
        }

        private void RaiseGarageLevel(PlayerData player)
        {
            var levels = Current.GarageLevelInfos;
            // Here IntValue is added. Level n is element n - 1: level 3 plus 2 gives element 4,
            // but with only four levels Min stops at element 3. The list must not be empty.
            player.GarageLevelInfo = levels[Math.Min(levels.Count, player.GarageLevelInfo.Level + IntValue) - 1];
        }
    }

    public class PlayerBundleRewardJsonProxy
    {
        /// <summary>
        /// Auto writes a type name only when the object's type differs from the declared one, so a
        /// subclass is restored as itself.
        /// </summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public PlayerBundleReward BundleReward = new();

        /// <summary>
        /// Equality and hash both come from the reward held, so they agree as long as the reward's
        /// own do.
        /// </summary>
        public override bool Equals(object? obj) => obj is PlayerBundleRewardJsonProxy other && BundleReward.Equals(other.BundleReward);
        public override int GetHashCode() => BundleReward.GetHashCode();
    }
}
