using Engine.Interface;
using Engine.Pictures;
using Simulation.Players;
using LengthInterval = Simulation.Shopping.OvertimeHelpers.LengthInterval;

namespace Client.Shopping;

/// <summary>One way to get what the player is short of, as a row of the prompt shows and sells it.</summary>
public partial class PurchaseProduct
{
    public string ID = "";
    public string Title = "";
    public Sprite? Icon;
    public string TooltipText = "";

    /// <summary>Its place among the rows.</summary>
    public int OrderIndex;

    public PurchaseTarget Target;
    public PurchaseType Type;
    public Currency CurrencyType;
    public bool IsAdPurchase;
    public bool IsSubscription;

    /// <summary>An amount that is used up, neither a period nor a booster.</summary>
    public bool IsConsumable;

    public bool HasTimer;
    public LengthInterval Length;

    public Func<bool> IsPurchaseable = static () => false;

    /// <summary>None for things without a price in notes or coins.</summary>
    public Func<int>? Price;

    /// <summary>The sign of what it brings.</summary>
    public Func<Sprite?>? ValueSprite;

    public Action<Label>? SetPriceTextAction;

    public enum PurchaseTarget { fuel, drivers, request }
    public enum PurchaseType { single, ad, prepaid, subscription }

    private static PlayerData Player => PlayerData.Client!;
}
