/*
 * Ties one tab of the shop's row to a card type and sums the tags of that type's cards for its
 * mark. The count is a snapshot, renewed by LoadTab and UpdateTag. A press shrinks the tab, and
 * both the release and a new background bring it back to full size.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Simulation.Catalog.Designs;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>A tab of the shop. Its red mark counts what waits on its cards.</summary>
public sealed class UIShopTab : UITab, IPointerUp
{
    private const float PressedScale = 0.95f;

    public Badge Tag = null!;
    public CardType cardType;

    public static UIShopTab Create(Spot row, CardType type, string sign)
    {
        var tab = Create(row, new UIShopTab { cardType = type }, sign).Named($"{type}Tab");
        tab.Get<LayoutElement>()!.MinWidth = 210;
        tab.Tag = Badge.Create(tab);
        return tab;
    }

    public void LoadTab(bool interactable, CardType type, TabDesignTypes designType)
    {
        LoadTab(interactable, designType);
        // Must come before UpdateTag, which counts the cards of whatever type is stored here.
        cardType = type;
        UpdateTag();
    }

    public int GetTagCount() => UIGameShop.GetProductsOfType(cardType).Sum(card => card.GetTagCount());
    public void UpdateTag() => Tag.Count = GetTagCount();

    public void OnPointerUp(PointerEvent e) => SetScale(1);

    protected override void VisualsPressed() => SetScale(PressedScale);

    protected override void UpdateBackground()
    {
        base.UpdateBackground();
        SetScale(1);
    }

    private void SetScale(float scale) => Object.LocalScale = Vector3.One * scale;
}
