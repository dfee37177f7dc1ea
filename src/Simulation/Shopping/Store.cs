using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Shopping;

/// <summary>Where bundles, packs of notes and subscriptions are bought. It takes coins, never money.</summary>
public static class Store
{
    /// <summary>A product's reference price counts in hundreds of notes.</summary>
    public const int NotesPerReferenceUnit = 100;

    /// <summary>The server hasn't answered the last purchase yet.</summary>
    public static bool IsPending => SandboxData.Client?.SendEvent.IsStorePending == true;

    /// <summary>Coins, at the player's level.</summary>
    public static int GetPrice(PlayerData player, Parameters.InAppProduct product) =>
        player.GetCoinsEquivalent((int)(product.ReferencePriceEUR * NotesPerReferenceUnit));

    /// <summary>Whether the player may have it now. What stands for a bundle comes only with one that is on offer.</summary>
    public static bool Sells(SandboxData sandbox, Parameters.InAppProduct product, Parameters.BundleBase? bundle)
    {
        var player = sandbox.Player!;
        if (!Parameters.Current.AllowPurchasing(product.ID, player) || !Parameters.PurchaseConditionsMet(product, player)) return false;
        if (bundle is null) return product.Type != Parameters.InAppProduct.IAPType.Bundle;
        return player.IsOffered(bundle) && bundle.AllowPurchasing(sandbox, player) && bundle.GetVariant(product.ID) is not null;
    }

    /// <summary>The action of every key of the store: asks the player, takes the coins and orders the product.</summary>
    /// <param name="product">The product to buy.</param>
    /// <param name="source">The screen that the key is on.</param>
    /// <param name="bundle">None for a product sold by itself.</param>
    /// <param name="onOrdered">Runs when it is paid and on its way.</param>
    public static void Buy(Parameters.InAppProduct product, string source, Parameters.BundleBase? bundle = null, Action? onOrdered = null)
    {
        if (!IsPending) Presenters.Shop.ConfirmPurchase(product, bundle, () => BuyConfirmed(product, source, bundle, onOrdered));
    }

    /// <summary>The same, when the player has just been asked.</summary>
    public static void BuyConfirmed(Parameters.InAppProduct product, string source, Parameters.BundleBase? bundle = null, Action? onOrdered = null)
    {
        if (IsPending || SandboxData.Client is not { Player: { } player } sandbox) return;
        if (!Sells(sandbox, product, bundle))
        {
            Presenters.Shop.PurchaseRefused();
            return;
        }

        var price = GetPrice(player, product);
        if (!player.TryPayCoins(price, () => BuyConfirmed(product, source, bundle, onOrdered))) return;

        sandbox.SendEvent.OrderFromStore(product, source, bundle, price);
        onOrdered?.Invoke();
    }
}
