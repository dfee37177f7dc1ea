using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>A tab of the shop. Its red mark counts what waits on its cards.</summary>
public sealed class UIShopTab : UITab
{
    public Badge Tag = null!;
    public CardType cardType;

    public static UIShopTab Create(Spot row, CardType type, string sign)
    {
        var tab = Create(row, new UIShopTab { cardType = type }, sign).Named($"{type}Tab");
        tab.Get<LayoutElement>()!.MinWidth = 210;
        tab.Tag = Badge.Create(tab);
        return tab;
    }

    public int GetTagCount() => UIGameShop.GetProductsOfType(cardType).Sum(card => card.GetTagCount());
    public void UpdateTag() => Tag.Count = GetTagCount();
}
