/*
 * Builds the tooltip text of a product from a data object that is chosen at run time.
 * ProductTooltipTextProvider keeps one ProviderData and passes each request for text on to it. The
 * data object reads its duration through a function while it writes the text, so the text follows
 * a time that changes.
 */
using Simulation.Localization;

namespace Client.Interface.Tooltips;

/// <content>What the shop's boosters say about themselves.</content>
public abstract partial class TooltipTextProvider
{
    public abstract class ProviderData(Func<QelTimespan> timespanFunc)
    {
        public Func<QelTimespan> TimespanFunc = timespanFunc;

        /// <summary>
        /// Calls the function on each read, so nothing is cached and TimespanFunc must be callable
        /// whenever a text is made.
        /// </summary>
        protected string Duration => TimespanFunc().ToStringLocalizedReadableShortPartial();

        public abstract string GetProductText();
    }

    public sealed class DriverPurchaseData(Func<QelTimespan> timespanFunc, string valueString, bool isAdPurchase) : ProviderData(timespanFunc)
    {
        public override string GetProductText()
        {
            // The text for an advertisement takes the value alone and never calls TimespanFunc;
            // the one for a purchase takes the duration too.
            var offer = isAdPurchase
                ? Texts.Format("General/DRIVER_AD_TOOLTIP_PARAM_0", valueString)
                : Texts.Format("General/DIALOG_PURCHASE_DRIVERS_INFO_PART1_TEXT_PARAMS_01", valueString, Duration);
            return $"{offer}\n\n{Texts.Translate("General/DIALOG_PURCHASE_DRIVERS_INFO_PART2_TEXT")}\n";
        }
    }

    public sealed class UnlimitedRequestData(Func<QelTimespan> timespanFunc) : ProviderData(timespanFunc)
    {
        public override string GetProductText() => Texts.Format("General/IAP_INFINITEREQUESTGENERATION_TOOLTIP_PARAMS_0", Duration) + "\n";
    }

    public sealed class DoubleRewardsData(Func<QelTimespan> timespanFunc) : ProviderData(timespanFunc)
    {
        public override string GetProductText() => Texts.Format("General/IAP_INCREASEDREQUESTREWARDS_INFO_PARAMS_0", Duration) + "\n";
    }

    public sealed class BoostAllRoadsData(Func<QelTimespan> timespanFunc) : ProviderData(timespanFunc)
    {
        public override string GetProductText() => Texts.Format("General/TOOLTIP_BOOST_ALL_ROADS_TEXT_PARAM_0", Duration);
    }

    public class ProductTooltipTextProvider : TooltipTextProvider
    {
        /// <summary>
        /// Null until SetTextProvider is called; the text is empty then and opens no tooltip.
        /// </summary>
        protected ProviderData? _data;

        public void SetTextProvider(ProviderData data) => _data = data;
        public override string ProvideText() => _data?.GetProductText() ?? "";
    }
}
