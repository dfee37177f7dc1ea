/*
 * Gives one fixed sentence about the currency, translated on each call.
 */
using Simulation.Localization;

namespace Client.Interface.Tooltips.Providers;

public sealed class SoftCurrencyTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/TOOLTIP_SOFT_CURRENCY_RESOURCE");
}
