/*
 * Brings extra drivers for a while; their number is the Value that BoosterItem passes into the
 * reward.
 */
using Simulation.Localization;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

public class DriverItem : BoosterItem
{
    protected override CustomType BoosterType => CustomType.ExtraDrivers;

    public override string GetDescriptionKey() => LocalizedTerms.General.INVENTORY_DRIVERS_DESCRIPTION;
}
