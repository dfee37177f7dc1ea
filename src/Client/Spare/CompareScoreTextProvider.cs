/*
 * Supplies one fixed translated text, looked up anew at each call, as a tooltip on the company
 * score.
 */
using Client.Interface.Tooltips;
using Simulation.Localization;

namespace Client.Spare;

public sealed class CompareScoreTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/TOOLTIP_COMPANY_SCORE");
}
