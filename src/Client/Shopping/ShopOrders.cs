/*
 * Makes shop cards and the purchase prompt wait when an order is placed, and frees them when it is
 * granted. Placed and Granted switch on the kind of order, and a kind without a case passes with
 * no effect. The screens are reached through their Current, so an order that is answered after a
 * screen has gone leaves that screen alone.
 */
using Client.Hud;
using Simulation;
using Simulation.Events;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>Lets the shop's cards and the prompt's rows wait for what was ordered from them.</summary>
internal static class ShopOrders
{
    public static void Placed(Order order, string? card)
    {
        switch (order)
        {
            // Here card is the id of a single product. In the case below it is the name of a
            // CardType, so a whole tab waits. Enum.Parse throws on a text that names no CardType,
            // but runs only while a shop exists, as ?. skips its argument otherwise.
            case Order.BuildingLimit or Order.Decoration or Order.Renewal:
                UIGameShop.Current?.SetPending(card!);
                break;
            case Order.Coins or Order.Fuel or Order.Pack:
                UIGameShop.Current?.SetPending(Enum.Parse<CardType>(card!));
                PurchasePrompt.Current?.IsPending = true;
                break;
        }
    }

    public static void Granted(Order order, string? card)
    {
        switch (order)
        {
            case Order.BuildingLimit or Order.Decoration:
                ReleaseBuildCard(card!);
                break;
            case Order.Renewal:
                UIGameShop.Current?.ReleasePending(card!);
                Presenters.Shop.PromptChanged();
                break;
            case Order.Coins or Order.Fuel or Order.Pack:
                ReleaseGoods();
                break;
            case Order.CityRequests:
                PurchasePrompt.Current?.IsPending = false;
                break;
        }
    }

    private static void ReleaseBuildCard(string card)
    {
        if (UIGameShop.Current is not { } shop) return;

        // The release redraws only the visible cards, so Refresh follows to find and order the
        // tab's cards anew.
        shop.ReleasePending(card);
        shop.Refresh();
        ResourceUIHandler.Current?.UpdateBuildBadge();
    }

    /// <summary>An answer doesn't always name the tab that its order made wait, so all of them are released.</summary>
    private static void ReleaseGoods()
    {
        foreach (var type in (ReadOnlySpan<CardType>)[CardType.SC, CardType.Fuel, CardType.Boost]) UIGameShop.Current?.ReleasePending(type);
        UIGameShop.Current?.DropNeedlessCards();
        PurchasePrompt.Current?.IsPending = false;
        Presenters.Shop.PromptChanged();
    }
}
