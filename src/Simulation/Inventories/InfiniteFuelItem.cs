/*
 * Gives endless fuel for the booster's duration through BoosterItem, and borrows the fuel
 * subscription's tooltip as its description.
 */
using Simulation.Localization;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

public class InfiniteFuelItem : BoosterItem
{
    protected override CustomType BoosterType => CustomType.InfinityFuel;

    public override string GetDescriptionKey() => LocalizedTerms.General.FUEL_SUBSCRIPTION_TOOLTIP;
}
