using Engine.Scenes;
using Newtonsoft.Json;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;

namespace Simulation.Rewards;

public class DailyRewardContainer : StatefulContainer
{
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Reward Reward = null!;

    /// <summary>Returns what to log of it; none if there was nothing to claim.</summary>
    public List<object?>? GiveReward(SandboxData sandbox)
    {
        if (!CanBeClaimed) return null;

        MarkAsClaimed();
        Missed = false;
        Reward.GiveReward(sandbox, isPurchase: false);
        return Reward.GetRewardLog();
    }

    /// <summary>Makes one of the same kind and in the same state, with the reward as it is worth to the player now.</summary>
    public virtual DailyRewardContainer Copy(SandboxData sandbox)
    {
        var copy = (DailyRewardContainer)MemberwiseClone();
        copy.Reward = Reward.Copy(sandbox);
        return copy;
    }

    public string GetTypeName() => Reward.GetType().Name;
    public void InvokeClaimEffect(SceneObject source) => Reward.InvokeClaimEffect(source, toInventory: false);

    public class ProgressiveReward : DailyRewardContainer
    {
        public int CumulativeVisitsRequired;
    }

    public class ShopReward : DailyRewardContainer
    {
        /// <summary>That of the player at this end; none before his first.</summary>
        public static ShopReward? GetCurrentProduct() =>
            SandboxData.Client is { Player: { } player } sandbox ? player.ShopRewards.GetCurrentReward(sandbox) : null;

        public CardType GetCardType() => Reward switch
        {
            CoinsReward or CoinsByNoteValueReward => CardType.SC,
            NotesReward => CardType.HC,
            FuelReward => CardType.Fuel,
            BoosterReward => CardType.Boost,
            _ => CardType.None,
        };

        public string GetName() => GetCardType() switch
        {
            CardType.SC => LocalizedTerms.General.SHOPREWARD_CARD_TITLE_COINS,
            CardType.HC => LocalizedTerms.General.SHOPREWARD_CARD_TITLE_NOTES,
            CardType.Fuel => LocalizedTerms.General.SHOPREWARD_CARD_TITLE_FUEL,
            CardType.Boost => LocalizedTerms.General.SHOPREWARD_CARD_TITLE_BOOSTER,
            _ => Reward is VehicleReward ? Reward.GetRewardValue(true) : "",
        };

        // The guided start finds the card by these two.
        public string Get_TEMP_STEP_TYPE() => "REWARD_CARD";

        public string Get_TEMP_STEP_ID() => GetCardType() switch
        {
            CardType.SC => "COINS_REWARD",
            CardType.HC => "NOTES_REWARD",
            CardType.Fuel => "FUEL_REWARD",
            CardType.Boost => "BOOSTER_REWARD",
            _ => "",
        };
    }

    /// <summary>The rewards that one advertisement brings together.</summary>
    public class AdReward : StatefulContainer
    {
        public List<Proxy>? Rewards;

        public AdReward Copy(SandboxData sandbox)
        {
            var copy = (AdReward)MemberwiseClone();
            copy.Rewards = Rewards?.ConvertAll(proxy => new Proxy { Reward = proxy.Reward.Copy(sandbox) });
            return copy;
        }

        public class Proxy
        {
            [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Reward Reward = null!;
        }
    }
}
