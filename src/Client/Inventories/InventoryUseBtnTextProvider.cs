using Client.Interface.Tooltips;
using Simulation.Localization;

namespace Client.Inventories;

public sealed class InventoryUseBtnTextProvider : TooltipTextProvider
{
    public override string ProvideText() => Texts.Translate("General/LIMIT_REACHED_TEXT");
}
