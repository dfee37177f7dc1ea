/*
 * Gives one fixed sentence, looked up anew on each call.
 */
using Simulation.Localization;

namespace Client.Interface.Tooltips.Providers;

public sealed class CompareScoreTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/TOOLTIP_COMPANY_SCORE");
}
