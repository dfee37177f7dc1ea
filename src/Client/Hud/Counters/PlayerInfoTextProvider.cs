/*
 * Tells how much experience is missing for the next level, or that the last one is reached.
 */
using Client.Interface.Tooltips;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Hud.Counters;

/// <summary>How far it is to the next level.</summary>
public sealed class PlayerInfoTextProvider : TooltipTextProvider
{
    /// <summary>
    /// The last level is matched before the subtraction: at 420 of 500 the text says 80.
    /// </summary>
    public override string ProvideText() => PlayerData.Client switch
    {
        null => "",
        { LevelInfo.NextLevel: null } => Texts.Translate("General/TOOLTIP_PLAYER_LEVEL_INFO_MAXED"),
        var player => Texts.Format(
            "General/TOOLTIP_PLAYER_LEVEL_INFO_PARAM_0", LocalizationHelper.FormatInt(player.LevelInfo.Experience - player.Experience)),
    };
}
