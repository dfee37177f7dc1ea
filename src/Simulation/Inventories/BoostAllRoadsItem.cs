/*
 * Boosts all roads when used: BoosterItem builds the reward from the booster type and uses up the
 * unit, and only the sound is added here.
 */
using Simulation.Localization;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

public class BoostAllRoadsItem : BoosterItem
{
    protected override CustomType BoosterType => CustomType.BoostAllRoads;

    public override string GetDescriptionKey() => LocalizedTerms.General.INVENTORY_ROADBOOSTER_DESCRIPTION;

    public override void Activate()
    {
        Presenters.Sounds.Play(Reward.GetClip());
        base.Activate();
    }
}
