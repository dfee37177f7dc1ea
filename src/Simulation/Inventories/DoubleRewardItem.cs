/*
 * Increases request rewards when used; BoosterItem does the work, with the type given here
 * deciding which booster starts.
 */
using Simulation.Localization;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

public class DoubleRewardItem : BoosterItem
{
    protected override CustomType BoosterType => CustomType.IncreasedRequestRewards;

    public override string GetDescriptionKey() => LocalizedTerms.General.INVENTORY_DOUBLE_DESCRIPTION;
}
