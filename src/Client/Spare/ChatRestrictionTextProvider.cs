/*
 * Joins two translated lines into a tooltip: that chat isn't available, and the player level from
 * the current parameters that unlocks it.
 */
using Client.Interface.Tooltips;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Spare;

public sealed class ChatRestrictionTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/CHAT_NOT_AVAILABLE_TOOLTIP") + "\n"
        + Texts.Format("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", Parameters.Current.Chat.UnlockPlayerLevel);
}
