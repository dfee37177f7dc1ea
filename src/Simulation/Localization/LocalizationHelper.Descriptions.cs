/*
 * Puts enum values and currencies into the words of the current language. Each method maps its
 * value to a term by a switch; some return the term as it is, others set it into a sentence, which
 * is either a translated term or a format from the caller. Unknown values are treated in two ways:
 * the names of boosters and warehouses fall back to an empty or general text, while the
 * GetDescription overloads throw ArgumentOutOfRangeException from their switches. A new enum
 * member that reaches one of those therefore needs an arm of its own.
 */
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using static Simulation.Configuration.Parameters.PurchasedCurrencyConversion;
using static Simulation.Goals.GoalSystem.HardCoded;

namespace Simulation.Localization;

// The names for values of the program, in the tasks of jobs, the cards of rewards and the lists of upgrades.
public static partial class LocalizationHelper
{
    /// <summary>
    /// A type that is not a booster listed here gives an empty text rather than an exception, so a
    /// caller can test the length.
    /// </summary>
    public static string GetBoosterNameLocalized(CustomType type) => type switch
    {
        CustomType.ExtraDrivers => LocalizedTerms.General.BOOSTER_DRIVERS_NAME,
        CustomType.InfiniteRequestGeneration => LocalizedTerms.General.BOOSTER_REQUEST_GENERATION_NAME,
        CustomType.IncreasedRequestRewards => LocalizedTerms.General.BOOSTER_REQUEST_REWARDS_NAME,
        CustomType.BoostAllRoads => LocalizedTerms.General.BOOSTER_BOOST_ALL_ROADS_NAME,
        _ => "",
    };

    /// <summary>
    /// An unlisted category gets the general word for a warehouse, so the result is usable for any
    /// value. GetLocalizedNameAlt has the same fallback but other terms, so a new category belongs
    /// in both.
    /// </summary>
    public static string GetLocalizedName(Parameters.WarehouseCategory category) => category switch
    {
        Parameters.WarehouseCategory.Retail => LocalizedTerms.General.RETAIL_WAREHOUSE_TITLE,
        Parameters.WarehouseCategory.Industrial => LocalizedTerms.General.INDUSTRIAL_WAREHOUSE_TITLE,
        Parameters.WarehouseCategory.ColdStorage => LocalizedTerms.General.COLD_STORAGE_WAREHOUSE_TITLE,
        _ => LocalizedTerms.General.WAREHOUSE_TEXT,
    };

    /// <summary>The name on a reward card.</summary>
    public static string GetLocalizedNameAlt(Parameters.WarehouseCategory category) => category switch
    {
        Parameters.WarehouseCategory.Retail => LocalizedTerms.General.REWARD_CARD_BUILDING_RETAIL_WAREHOUSE_TITLE,
        Parameters.WarehouseCategory.Industrial => LocalizedTerms.General.REWARD_CARD_BUILDING_INDUSTRIAL_WAREHOUSE_TITLE,
        Parameters.WarehouseCategory.ColdStorage => LocalizedTerms.General.REWARD_CARD_BUILDING_COLD_WAREHOUSE_TITLE,
        _ => LocalizedTerms.General.WAREHOUSE_TEXT,
    };

    /// <summary>
    /// None is a valid input here and means that a request of any length counts; only values
    /// outside the four arms throw.
    /// </summary>
    public static string GetDescription(RequestLength requestLength) => requestLength switch
    {
        RequestLength.Small => LocalizedTerms.General.REQUEST_SHORT_NAME,
        RequestLength.Medium => LocalizedTerms.General.REQUEST_MEDIUM_NAME,
        RequestLength.Large => LocalizedTerms.General.REQUEST_LARGE_NAME,
        RequestLength.None => LocalizedTerms.General.REQUEST_ANY_NAME,
        _ => throw new ArgumentOutOfRangeException(nameof(requestLength), requestLength, null),
    };

    /// <summary>
    /// The caller's format decides the sentence and must hold {0} for the name to appear. The name
    /// goes in as translated, without the change of case that the currency overload makes. An
    /// unknown value throws before the format is used.
    /// </summary>
    public static string GetDescription(Buildables buildables, string format) => string.Format(format, buildables switch
    {
        Buildables.GasStation => LocalizedTerms.General.GAS_STATION_NAME,
        Buildables.BusStop => LocalizedTerms.General.BUS_STOP_NAME,
        Buildables.Warehouse => LocalizedTerms.General.WAREHOUSE_NAME,
        Buildables.Facility => LocalizedTerms.General.FACILITY_NAME,
        Buildables.Decoration => LocalizedTerms.General.DECORATION_NAME,
        _ => throw new ArgumentOutOfRangeException(nameof(buildables), buildables, null),
    });

    /// <summary>
    /// The name lands inside the caller's sentence, so InSentence lowers its first letter in
    /// English: "Coins" in "Earn {0}" becomes "Earn coins". Only these three currencies have an
    /// arm; others, such as event tickets, throw.
    /// </summary>
    public static string GetDescription(Currency currency, string format) => string.Format(format, InSentence(currency.Value switch
    {
        Currency.CoinsString => LocalizedTerms.General.TYPE_COINS_PLURAL,
        Currency.NotesString => LocalizedTerms.General.TYPE_NOTES_PLURAL,
        Currency.FuelString => LocalizedTerms.General.TYPE_FUEL_PLURAL,
        _ => throw new ArgumentOutOfRangeException(nameof(currency), currency, null),
    }));

    /// <summary>
    /// Here the sentence is itself a translated term, so the caller passes no format. The name of
    /// the reward is put in unchanged.
    /// </summary>
    public static string GetDescription(Collectibles collectibles) => string.Format(LocalizedTerms.General.TASK_COLLECT_PARAM_0, collectibles switch
    {
        Collectibles.Calendar => LocalizedTerms.General.CALENDAR_REWARD_NAME,
        Collectibles.Consecutive => LocalizedTerms.General.CONSECUTIVE_REWARD_NAME,
        Collectibles.Progressive => LocalizedTerms.General.CUMULATIVE_REWARD_NAME,
        Collectibles.Ad => LocalizedTerms.General.AD_REWARD_NAME,
        Collectibles.Shop => LocalizedTerms.General.SHOP_REWARD_NAME,
        _ => throw new ArgumentOutOfRangeException(nameof(collectibles), collectibles, null),
    });

    /// <summary>
    /// Each term is a whole task, with nothing to fill in. UseFindMe and ViewCompetition share one
    /// text, so a player can't tell them apart by it.
    /// </summary>
    public static string GetDescription(Actions actions) => actions switch
    {
        Actions.RefuelAllVehicles => LocalizedTerms.General.TASK_ACTION_REFUEL_ALL_VEHICLE,
        Actions.CancelAllRoutes => LocalizedTerms.General.TASK_ACTION_CANCEL_ALL_ROUTES,
        Actions.EnterShopCoins => LocalizedTerms.General.TASK_ACTION_ENTER_SHOP_COINS,
        Actions.EnterShopNotes => LocalizedTerms.General.TASK_ACTION_ENTER_SHOP_NOTES,
        Actions.EnterShopFuel => LocalizedTerms.General.TASK_ACTION_ENTER_SHOP_FUEL,
        Actions.EnterShopBoosts => LocalizedTerms.General.TASK_ACTION_ENTER_SHOP_BOOSTS,
        Actions.JoinDiscord => LocalizedTerms.General.TASK_ACTION_JOIN_DISCORD,
        Actions.GiftFriend => LocalizedTerms.General.TASK_ACTION_GIFT_FRIEND,
        Actions.AddFriend => LocalizedTerms.General.TASK_ACTION_ADD_FRIEND,
        Actions.UseFindMe or Actions.ViewCompetition => LocalizedTerms.General.TASK_ACTION_USE_FIND_ME,
        Actions.RequestInstantComplete => LocalizedTerms.General.TASK_ACTION_REQUEST_INSTANT_COMPLETE,
        Actions.ViewOfferwall => LocalizedTerms.General.TASK_ACTION_VIEW_OFFERWALL,
        _ => throw new ArgumentOutOfRangeException(nameof(actions), actions, null),
    };

    /// <param name="matchType">False when a video at any place will do.</param>
    /// <param name="adContext">The purpose of the video.</param>
    public static string GetDescription(bool matchType, RewardedPlacement adContext)
    {
        // This must come first: the switch below has no arm for DefaultRewardedVideo and would
        // throw. When matchType is false the placement isn't looked at, so any value will do.
        if (!matchType || adContext == RewardedPlacement.DefaultRewardedVideo) return LocalizedTerms.General.TASK_WATCH_AD_NO_PARAM;

        // Reached only for a task tied to one placement. DailyRewardsAd uses the same name as
        // Collectibles.Ad above, so a change to that term shows in both tasks.
        return string.Format(LocalizedTerms.General.TASK_WATCH_AD_PARAM_0, adContext switch
        {
            RewardedPlacement.DailyRewardsAd => LocalizedTerms.General.AD_REWARD_NAME,
            RewardedPlacement.DailyRewardsCalendar => LocalizedTerms.General.RESTORE_DAILY_REWARD_NAME,
            RewardedPlacement.Driver => LocalizedTerms.General.DRIVER_REWARD_NAME,
            RewardedPlacement.Fuel => LocalizedTerms.General.FUEL_REWARD_NAME,
            RewardedPlacement.GetRequests => LocalizedTerms.General.GET_REQUESTS_NAME,
            RewardedPlacement.RerollRequest => LocalizedTerms.General.REROLL_REQUEST_NAME,
            RewardedPlacement.RewardBoostAd => LocalizedTerms.General.REWARD_BOOST_AD,
            _ => throw new ArgumentOutOfRangeException(nameof(adContext), adContext, null),
        });
    }
}
