/*
 * Supplies the soft currency's tooltip, translated anew at each call.
 */
using Client.Interface.Tooltips;
using Simulation.Localization;

namespace Client.Hud.Counters;

public sealed class SoftCurrencyTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/TOOLTIP_SOFT_CURRENCY_RESOURCE");
}
