using Client.Interface.Tooltips;
using Client.Widgets;

namespace Client.Inventories;

/// <summary>Says why the chosen item can't be used now.</summary>
public sealed class InventoryUseBtnTextProvider : TooltipTextProvider
{
    public Term Reason = "General/LIMIT_REACHED_TEXT";

    public override string ProvideText() => Reason.Text;
}
