/*
 * A booster that sets only its type, InfiniteRequestGeneration, and the key of its description;
 * the rest comes from BoosterItem.
 */
using Simulation.Localization;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

public class UnlimitedRequestItem : BoosterItem
{
    protected override CustomType BoosterType => CustomType.InfiniteRequestGeneration;

    public override string GetDescriptionKey() => LocalizedTerms.General.INVENTORY_INFINITE_DESCRIPTION;
}
