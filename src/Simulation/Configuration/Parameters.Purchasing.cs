using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Packs of notes that each player may buy once.</summary>
    public static readonly string[] HardCodedOneTimePurchaseIds = ["notes_once_1", "notes_once_2", "notes_once_3", "notes_once_4", "notes_once_5"];

    public static bool IsOneTimePurchase(string id) => HardCodedOneTimePurchaseIds.Contains(id);

    /// <summary>Whether the player may buy a product or item of the shop now.</summary>
    public bool AllowPurchasing(string id)
    {
        var player = PlayerData.Client!;
        if (IsUsedUp(id, player)) return false;

        if (CurrencyShopItems.Find(item => item.ID == id) is { } item)
            switch (item)
            {
                case { PurchasedType: PurchasedCurrencyConversion.PurchaseType.Single }:
                    return item.TargetType != PurchasedCurrencyConversion.Type.Fuel || !player.HasInfiniteFuel;
                case { Custom: PurchasedCurrencyConversion.CustomType.ExtraDrivers }:
                    return IAPShop.CanPurchaseExtraDriversProduct(player, item);
                case { Custom: PurchasedCurrencyConversion.CustomType.InfiniteRequestGeneration or PurchasedCurrencyConversion.CustomType.BoostAllRoads }:
                    return true;
            }

        return InAppProducts.Find(product => product.ID == id) is not { } found || IAPShop.CanPurchaseIAP(player, found);
    }

    /// <summary>Whether the player has bought what the product asks for.</summary>
    public static bool PurchaseConditionsMet(InAppProduct product) => PurchaseConditionsMet(product.ID, product.RequiredPurchases, product.RequirementComparison);

    public static bool PurchaseConditionsMet(PurchasedCurrencyConversion item) => PurchaseConditionsMet(item.ID, item.RequiredPurchases, item.RequirementComparison);

    private static bool PurchaseConditionsMet(string id, List<PurchaseRequirement> requirements, RequirementComparison comparison)
    {
        var player = PlayerData.Client!;
        if (IsUsedUp(id, player)) return false;

        bool IsMet(PurchaseRequirement requirement) => player.Purchases.Count(purchase => purchase.ProductID == requirement.ID) >= requirement.Count;
        return requirements.Count == 0 || comparison switch
        {
            RequirementComparison.AnyMet => requirements.Exists(IsMet),
            RequirementComparison.NoneMet => !requirements.Exists(IsMet),
            _ => requirements.TrueForAll(IsMet),
        };
    }

    private static bool IsUsedUp(string id, PlayerData player) => IsOneTimePurchase(id) && player.Purchases.Exists(purchase => purchase.ProductID == id);
}
