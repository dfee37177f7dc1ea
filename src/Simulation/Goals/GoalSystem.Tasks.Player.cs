/*
 * Tasks about the player's own state and actions: balances, level, collecting, menu actions and
 * advertisements. Reports are compared through Match, mostly by Type alone. Where the player's
 * data already shows the result, CheckInitStatus turns it into a starting count, which
 * GoalSystem.Goals merges into the task without lowering it. The other tasks keep the inherited
 * check, which finds nothing.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>Something that happens to one of the player's balances.</summary>
    public abstract class CurrencyTask<T>(string term) : TaskDataTyped<T>, ITypedTask<Currency> where T : CurrencyTask<T>
    {
        /// <summary>
        /// Both the thing compared and the source of text and icon, so subclasses only need to add
        /// their text key.
        /// </summary>
        public Currency Type { get; set; }

        public override bool Match(T other) => Matcher.MatchType(Type, other.Type);
        public override string GetDescription() => LocalizationHelper.GetDescription(Type, Texts.Translate(term));
        public override Sprite? GetSprite() => AssetManager.Instance.Graphic.GetCurrencyIcon(Type);
    }

    public class Gain() : CurrencyTask<Gain>("General/TASK_GAIN_PARAM_0");

    public class Spend() : CurrencyTask<Spend>("General/TASK_SPEND_PARAM_0");

    /// <summary>To hold an amount at one time.</summary>
    public class ReachResource() : CurrencyTask<ReachResource>("General/TASK_REACH_RESOUCE_PARAM_0"), ITargetedTask<long>
    {
        public long Target { get; set; }

        public override bool Match(ReachResource other) => base.Match(other) && Target >= other.Target;

        public override bool CheckInitStatus(SandboxData sandbox, out long count)
        {
            // Only these three balances can be read from the player. Another currency gives null,
            // which becomes a count of 0.
            long? held = Type.Value switch
            {
                Currency.CoinsString => sandbox.Player!.Coins,
                Currency.FuelString => sandbox.Player!.Fuel,
                Currency.NotesString => sandbox.Player!.Notes,
                _ => null,
            };
            count = held ?? 0;
            // A comparison with null is false, so an unknown currency is not reached even with a
            // target of 0. With a target of 500 and 620 coins held, the result is true and the
            // count is the whole 620.
            return held >= Target;
        }
    }

    public class CollectAction : TaskDataTyped<CollectAction>, ITypedTask<HardCoded.Collectibles>
    {
        public HardCoded.Collectibles Type { get; set; }

        public override bool Match(CollectAction other) => Type == other.Type;
        public override string GetDescription() => LocalizationHelper.GetDescription(Type);
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite(Type);
    }

    public class PlayerLevelReached : TaskDataTyped<PlayerLevelReached>, ITypedTask<int>
    {
        public int Type { get; set; }

        /// <summary>
        /// Makes GetRequirement of the task's parameters answer 1, whatever number is configured
        /// there.
        /// </summary>
        public override bool Single => true;

        public override bool Match(PlayerLevelReached other) => Matcher.MatchType(Type, other.Type);
        public override string GetDescription() => Texts.Format("General/TASK_REACH_PLAYER_LEVEL_PARAM_0", Type);
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("PlayerLevel");
        /// <summary>
        /// The count is 1 or 0, not the level: a player at level 12 gets 1 for a Type of 10 and 0
        /// for a Type of 15.
        /// </summary>
        public override bool CheckInitStatus(SandboxData sandbox, out long count) => (count = sandbox.Player!.LevelInfo.Level >= Type ? 1 : 0) > 0;
    }

    public class TaskAction : TaskDataTyped<TaskAction>, ITypedTask<HardCoded.Actions>
    {
        public HardCoded.Actions Type { get; set; }

        /// <summary>
        /// UseFindMe has no case of its own and gets the default icon. A new action does too until
        /// it is added here.
        /// </summary>
        private IconNames Icon => Type switch
        {
            HardCoded.Actions.RefuelAllVehicles or HardCoded.Actions.EnterShopFuel => IconNames.Fuel,
            HardCoded.Actions.CancelAllRoutes => IconNames.RoutesHUDIcon,
            HardCoded.Actions.EnterShopCoins => IconNames.CoinStack,
            HardCoded.Actions.EnterShopNotes or HardCoded.Actions.RequestInstantComplete or HardCoded.Actions.ViewOfferwall => IconNames.NoteStack,
            HardCoded.Actions.EnterShopBoosts => IconNames.Boost,
            HardCoded.Actions.JoinDiscord => IconNames.DiscordIcon,
            HardCoded.Actions.GiftFriend => IconNames.BirthdayGiftEventIcon,
            HardCoded.Actions.AddFriend => IconNames.LeaderboardsProfile,
            _ => IconNames.DefaultEventIcon,
        };

        public override bool Match(TaskAction other) => Type == other.Type;
        public override string GetDescription() => LocalizationHelper.GetDescription(Type);

        /// <summary>
        /// The competition's icon depends on the current event, so it is asked for before the fixed
        /// table, whose default would otherwise answer.
        /// </summary>
        public override Sprite? GetSprite() =>
            Type == HardCoded.Actions.ViewCompetition ? EventUtilities.GetCurrentEventIcon() : AssetManager.Instance.Graphic.GetIcon(Icon);

        /// <summary>
        /// Joining Discord is the one action that can be read back from the player. For the others
        /// the count is 0 and the result false.
        /// </summary>
        public override bool CheckInitStatus(SandboxData sandbox, out long count) =>
            (count = Type == HardCoded.Actions.JoinDiscord && sandbox.Player!.Discord ? 1 : 0) > 0;
    }

    /// <summary>An advertisement; if the first item says so, one at the place.</summary>
    public class WatchAd : TaskDataTyped<WatchAd>, ITypedTask<(bool, RewardedPlacement)>
    {
        public (bool, RewardedPlacement) Type { get; set; }

        /// <summary>
        /// Only the pattern's first item decides whether the place matters; the report's is not
        /// read. A pattern with false accepts an advertisement at any place, one with true needs
        /// the same second item, so a report must always fill in its place.
        /// </summary>
        public override bool Match(WatchAd other) => !Type.Item1 || Type.Item2 == other.Type.Item2;
        public override string GetDescription() => LocalizationHelper.GetDescription(Type.Item1, Type.Item2);
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("Ads");
    }
}
