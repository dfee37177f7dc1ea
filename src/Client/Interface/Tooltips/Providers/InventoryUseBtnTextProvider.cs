/*
 * Gives one fixed sentence about a reached limit, whatever the state.
 */
using Simulation.Localization;

namespace Client.Interface.Tooltips.Providers;

public sealed class InventoryUseBtnTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/LIMIT_REACHED_TEXT");
}
