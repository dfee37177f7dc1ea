using Client.Interface.Lists;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

/// <summary>A row of the shop's list.</summary>
public sealed class UIGameCardData(UIGameCard.GameCardData data) : ISelectable
{
    public UIGameCard.GameCardData Data { get; } = data;

    /// <summary>The card waits for the server.</summary>
    public bool IsPending { get; set; }

    public bool IsSelected { get; set; }
    public bool IsVisible => Data.IsVisible();
    public CardType Type => Data.Type;

    public void UpdateTimestamp(Timestamp time) => Data.OrderTimestamp = time;
}
