/*
 * Decides whether a player may buy something, by id, from the purchases and boosters already held.
 * AllowPurchasing covers both shop items and products, while PurchaseConditionsMet checks the
 * purchases that an entry requires first. Both begin with IsUsedUp, which closes a one-time pack
 * for good once it has been bought.
 */
using Simulation.Players;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Packs of notes that each player may buy once.</summary>
    public static readonly string[] HardCodedOneTimePurchaseIds = ["notes_once_1", "notes_once_2", "notes_once_3", "notes_once_4", "notes_once_5"];

    public static bool IsOneTimePurchase(string id) => HardCodedOneTimePurchaseIds.Contains(id);

    public InAppProduct? FindProduct(string id) => InAppProducts.Find(product => product.ID == id);
    public PurchasedCurrencyConversion? FindShopItem(string id) => CurrencyShopItems.Find(item => item.ID == id);

    /// <summary>Whether a player may buy a product or item of the shop now; without one, the player at this end.</summary>
    public bool AllowPurchasing(string id, PlayerData? player = null)
    {
        player ??= PlayerData.Client!;
        if (IsUsedUp(id, player)) return false;

        // Cases are tried from the top, so a Single item is settled by the first one whatever its
        // Custom value. Items that match no case leave the switch and are judged by the product
        // check below.
        if (FindShopItem(id) is { } item)
            switch (item)
            {
                case { PurchasedType: PurchasedCurrencyConversion.PurchaseType.Single }:
                    // Fuel is of no use while the player's fuel is infinite; other single items
                    // are open.
                    return item.TargetType != PurchasedCurrencyConversion.Type.Fuel || !player.HasInfiniteFuel;
                case { Custom: CustomType.ExtraDrivers }:
                    return IAPShop.CanPurchaseExtraDriversProduct(player, item);
                case { Custom: CustomType.InfiniteRequestGeneration or CustomType.BoostAllRoads }:
                    return true;
            }
        // An id that belongs to no product is allowed.
        return FindProduct(id) is not { } product || IAPShop.CanPurchaseIAP(player, product);
    }

    /// <summary>Whether a player has bought what the product asks for; without one, the player at this end.</summary>
    public static bool PurchaseConditionsMet(InAppProduct product, PlayerData? player = null) =>
        PurchaseConditionsMet(product.ID, product.RequiredPurchases, product.RequirementComparison, player ?? PlayerData.Client!);

    public static bool PurchaseConditionsMet(PurchasedCurrencyConversion item, PlayerData? player = null) =>
        PurchaseConditionsMet(item.ID, item.RequiredPurchases, item.RequirementComparison, player ?? PlayerData.Client!);

    private static bool PurchaseConditionsMet(string id, List<PurchaseRequirement> requirements, RequirementComparison comparison, PlayerData player)
    {
        if (IsUsedUp(id, player)) return false;

        // Purchases of the same id are counted, so a requirement with a Count of 2 is met from the
        // second purchase on.
        bool IsMet(PurchaseRequirement requirement) => player.Purchases.Count(purchase => purchase.ProductID == requirement.ID) >= requirement.Count;
        // Without requirements the answer is yes under each comparison, AnyMet included, which
        // would otherwise fail on an empty list. Values other than AnyMet and NoneMet ask for all
        // of them.
        return requirements.Count == 0 || comparison switch
        {
            RequirementComparison.AnyMet => requirements.Exists(IsMet),
            RequirementComparison.NoneMet => !requirements.Exists(IsMet),
            _ => requirements.TrueForAll(IsMet),
        };
    }

    /// <summary>
    /// Ids outside the hard-coded list are never used up, however often they were bought.
    /// </summary>
    private static bool IsUsedUp(string id, PlayerData player) => IsOneTimePurchase(id) && player.Purchases.Exists(purchase => purchase.ProductID == id);
}
