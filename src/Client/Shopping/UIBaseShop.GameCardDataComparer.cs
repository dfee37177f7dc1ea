using Client.Shopping.Cards;

namespace Client.Shopping;

public abstract partial class UIBaseShop
{
    /// <summary>The order of all cards, before a tab picks its own.</summary>
    public sealed class GameCardDataComparer : IComparer<UIGameCard.GameCardData>
    {
        public int Compare(UIGameCard.GameCardData? x, UIGameCard.GameCardData? y) =>
            (x?.OrderValue, x?.OrderTimestamp, x?.Type).CompareTo((y?.OrderValue, y?.OrderTimestamp, y?.Type));
    }
}
