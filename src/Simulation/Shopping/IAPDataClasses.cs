/*
 * Turns the benefits of a subscription into text for the player. The list method asks each entry
 * for its own text, which comes from the reward info whose ID equals the entry's Type, and joins
 * the texts line by line.
 */
using System.Text;
using Simulation.Catalog;
using Simulation.Localization;

namespace Simulation.Shopping;

public static class IAPDataClasses
{
    /// <summary>One of the benefits of a subscription.</summary>
    public class SubscriptionAndAmount
    {
        /// <summary>A card sets so many lines apart from the rest.</summary>
        private const int LeadingLines = 3;

        public QelTimespan Timespan;
        public string Type = "";
        public int Value;

        public static string LocalizeListOfRewardsInCardShop(List<SubscriptionAndAmount> list)
        {
            var text = new StringBuilder();
            for (var line = 1; line <= list.Count; line++)
            {
                text.Append(list[line - 1].GetLocalizedText());
                if (line < list.Count) text.Append('\n');
                if (line == LeadingLines) text.Append('\n');
            }
            return text.ToString();
        }

        /// <summary>
        /// Only the first group puts Value into its text. An unknown Type, or one without reward
        /// info, gives an empty text, which still takes up a line in the list.
        /// </summary>
        public string GetLocalizedText() => Type switch
        {
            "Drivers" or "FuelGeneration" or "RequestGeneration" => string.Format(GetName(), Value),
            "InfiniteFuel" or "NoAds" or "UnlimitedRequests" or "SilverProfile" or "GoldProfile" or "BronzeProfile" => GetName(),
            _ => "",
        };

        private string GetName() =>
            ObjectParams.Current.SubscriptionContentRewardInfos.Find(look => look.ID == Type) is { } look ? Texts.Translate(look.NameKey) : "";
    }
}
