/*
 * Joins two translated paragraphs into one tooltip text, parted by a blank line and closed by a
 * line break.
 */
using Client.Interface.Tooltips;
using Simulation.Localization;

namespace Client.Alliances;

public sealed class AllianceSeasonWinnerInfoTextProvider : TooltipTextProvider
{
    public override string ProvideText() =>
        $"{Texts.Translate("Alliance/LEADERBOARD_ALLIANCE_TOOLTIP_1")}\n\n{Texts.Translate("Alliance/LEADERBOARD_ALLIANCE_TOOLTIP_2")}\n";
}
