/*
 * Reports currency spent and earned. The overloads for sinks and sources reduce their arguments to
 * a Price and an item name, and end in SendFlow, which gives both directions the same three
 * parameters. Sinks also go to the app-events service. PlayerRewarded translates rewards into
 * sources by way of Rewarded, where experience takes its own path because it is sent under a fixed
 * currency name.
 */
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Rewards;
using RewardType = Simulation.Configuration.Parameters.PlayerRewardType;

namespace Client.Services.Analytics;

/// <summary>Where currency goes and where it comes from.</summary>
public static partial class AnalyticsManager
{
    /// <summary>
    /// Stands where other flows have the name of a Currency value.
    /// </summary>
    private const string ExperienceCurrency = "PlayerXP";

    public static void SendEventCurrencySink(Currency currencyType, int currencyAmount, ItemType sinkType, string sinkID) =>
        SendEventCurrencySink(new Price(currencyAmount, currencyType), sinkType, sinkID);

    public static void SendEventCurrencySink(Price price, ItemType sinkType, string sinkID)
    {
        // Something free is no spending, so nothing is sent and nothing is logged, unlike in the
        // overload that takes a sink name.
        if (price.Amount == 0) return;

        var spent = new AnalyticsEventFacebook("fb_mobile_spent_credits", price.Amount);
        spent.Add("fb_currency", price.Currency.ToString());
        spent.Add("fb_content_type", sinkType.ToString());
        // The ID is optional in this event; a null or empty one leaves the parameter out.
        if (!string.IsNullOrEmpty(sinkID)) spent.Add("fb_content_id", sinkID);
        spent.Send();
        // Type and ID are joined without a separator: Road and "Create" give the item
        // "RoadCreate".
        SendFlow(StandardNames.SpendCurrency, $"{sinkType}{sinkID}", price.Currency.ToString(), price.Amount);
    }

    public static void SendEventCurrencySink(string sinkName, Currency currency, int amount) =>
        SendEventCurrencySink(sinkName, new Price(amount, currency));

    public static void SendEventCurrencySink(string sinkName, Price price)
    {
        // A caller that names its sink is expected to have a real price, so zero counts as an
        // error here and ends the call before either event.
        if (price.Amount == 0)
        {
            Logger.LogError("SendEventCurrencySink value 0, skip sending", sinkName);
            return;
        }

        var spent = new AnalyticsEventFacebook("fb_mobile_spent_credits", price.Amount);
        spent.Add("fb_content_type", sinkName);
        spent.Add("fb_currency", price.Currency.ToString());
        spent.Send();
        SendFlow(StandardNames.SpendCurrency, sinkName, price.Currency.ToString(), price.Amount);
    }

    public static void SendEventCurrencySource(Currency currencyType, long currencyAmount, ItemType sourceType, string sourceID) =>
        SendEventCurrencySource(new Price(currencyAmount, currencyType), sourceType, sourceID);

    /// <summary>
    /// Joins type and ID as the sink does, so that spending and earning on the same item can be
    /// compared by name.
    /// </summary>
    public static void SendEventCurrencySource(Price price, ItemType sourceType, string sourceID) =>
        SendEventCurrencySource($"{sourceType}{sourceID}", price);

    public static void SendEventCurrencySource(string sourceName, Currency currency, int amount) =>
        SendEventCurrencySource(sourceName, new Price(amount, currency));

    public static void SendEventCurrencySource(string sourceName, Price price) =>
        SendFlow(StandardNames.EarnCurrency, sourceName, price.Currency.ToString(), price.Amount);

    /// <summary>
    /// Goes straight to SendFlow, past the overloads that need a Price.
    /// </summary>
    public static void SendEventExperienceSource(int amount, ItemType sourceType, string sourceID) =>
        SendFlow(StandardNames.EarnCurrency, $"{sourceType}{sourceID}", ExperienceCurrency, amount);

    public static void PlayerRewarded(Reward? reward, string sourceID) => Guard(() =>
    {
        // Null and kinds of reward not listed match no case, and nothing is sent.
        switch (reward)
        {
            case CoinsReward coins: Rewarded(RewardType.Coins, coins.Value, sourceID); break;
            case FuelReward fuel: Rewarded(RewardType.Fuel, fuel.Value, sourceID); break;
            case NotesReward notes: Rewarded(RewardType.Notes, notes.Value, sourceID); break;
            case PlayerXpReward experience: Rewarded(RewardType.PlayerXP, experience.Value, sourceID); break;
        }
    });

    public static void PlayerRewarded(List<Parameters.PlayerBundleRewardJsonProxy> rewards, string source) => Guard(() =>
    {
        // Each reward in the bundle is reported separately under the same source; three coin
        // rewards make three events, not one sum.
        foreach (var reward in rewards) Rewarded(reward.BundleReward.Type, reward.BundleReward.IntValue, source);
    });

    private static void Rewarded(RewardType type, int amount, string source)
    {
        switch (type)
        {
            case RewardType.Coins: SendEventCurrencySource(Coins(amount), ItemType.Reward, source); break;
            // Refuelling all vehicles is counted as fuel, with the reward's number as the amount.
            case RewardType.Fuel or RewardType.RefuelAllVehicles: SendEventCurrencySource(Fuel(amount), ItemType.Reward, source); break;
            case RewardType.Notes: SendEventCurrencySource(Notes(amount), ItemType.Reward, source); break;
            case RewardType.PlayerXP: SendEventExperienceSource(amount, ItemType.Reward, source); break;
        }
    }

    /// <summary>Those of the amounts that are above zero.</summary>
    private static void SendGains(ItemType type, params Price[] gains)
    {
        // Lets a caller pass all possible gains at once: 50 coins and 0 notes lead to one event,
        // for the coins.
        foreach (var gain in gains.Where(gain => gain.Amount > 0)) SendEventCurrencySource(gain, type, "");
    }

    /// <summary>
    /// The one place that sets the parameter names for flows; a change here affects spending,
    /// earning and experience alike.
    /// </summary>
    private static void SendFlow(string name, string item, string currency, long amount) =>
        Send(name, (StandardNames.ItemName, item), (StandardNames.CurrencyName, currency), (StandardNames.Value, amount));
}
