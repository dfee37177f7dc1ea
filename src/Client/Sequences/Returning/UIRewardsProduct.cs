/*
 * Switches a shop row between a price key and a countdown, depending on whether the booster it
 * sells is running. SetData stores the product and wires the key to DoPurchase, then Refresh looks
 * through the player's boosters and toggles the key, the countdown and the label. SetData has to
 * come first, for without a product neither the lookup nor the purchase does anything.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Sequences.Returning;

/// <summary>The booster that doubles what orders pay: its price, or how long it still runs.</summary>
public sealed class UIRewardsProduct : Component
{
    public UIIAPElement ConfirmElement = null!;
    public Countdown InfoGo = null!;

    /// <summary>Says what the price buys, and goes with it.</summary>
    public Label Duration = null!;

    public Parameters.PurchasedCurrencyConversion? Product { get; private set; }
    public Func<QelTimespan>? TimeleftFunc { get; private set; }
    /// <summary>
    /// With no running booster the function is null, the comparison is false, and the price shows.
    /// </summary>
    public bool IsProductActive => TimeleftFunc?.Invoke() > QelTimespan.Zero;

    public static UIRewardsProduct Create(Spot row, Label duration) => row.Object.Add(new UIRewardsProduct
    {
        ConfirmElement = UIIAPElement.Create(row, Currency.Notes).Wide(130).High(50),
        InfoGo = Countdown.Create(row).Hidden(),
        Duration = duration,
    });

    public void SetData(Parameters.PurchasedCurrencyConversion product)
    {
        Product = product;
        ConfirmElement.SetElement(DoPurchase, product.GetPrice(PlayerData.Client!));
        Refresh();
    }

    public void Refresh()
    {
        // The lookup goes first, since everything below reads the function it sets.
        CheckTimer();
        if (TimeleftFunc is not null) InfoGo.Follow(TimeleftFunc);
        InfoGo.SetActive(IsProductActive);
        ConfirmElement.Toggle(!IsProductActive);
        Duration.SetActive(!IsProductActive);
    }

    public void DoPurchase()
    {
        if (Product is null) return;
        SandboxData.Client!.SendEvent.PlayerProductPackTryPurchase(Product, IsProductActive, CardType.Boost, "RequestCollectionPanel", null);
    }

    private void CheckTimer()
    {
        if (Product is null) return;

        var running = PlayerData.Client!.Boosters.Select(proxy => proxy.Booster).OfType<Booster>().Where(booster => booster.ID == Product.ID);
        // Of several boosters with this ID the one that ends first counts: with 5 and 20 minutes
        // left the row shows 5.
        TimeleftFunc = running.MinBy(booster => booster.EndStamp) is { } first ? first.GetRemaining : null;
    }
}
