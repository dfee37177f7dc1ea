using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Places;

/// <summary>The prices of help at a factory, and what the factory needs to make its goods.</summary>
public sealed partial class FacilityData
{
    /// <summary>The cost of a move, in the currency that the level asks for.</summary>
    public Price RelocationPrice => GetMovableWithCoins(Level) ? Price.NewCoinPrice(RelocationCost()) : Price.NewNotePrice(RelocationCost());

    /// <summary>A tenth of what was invested in the level, or a fixed number of notes where coins are not taken.</summary>
    public override int RelocationCost()
    {
        if (TypeInfo.GetInvestmentInfo(Level) is not { InvestmentCost: var invested })
        {
            LogErrorNoTrace("No investment info found for facility type on level", this, LevelInfo.Level);
            invested = UpgradeStatus.RequiredCost;
        }
        var cost = GetMovableWithCoins(Level) ? invested / 10 : Parameters.Current.FacilityNoteMoveCost;
        return Sandbox.Player?.Alliance?.Perks.Facility is { Level: not 0 } perk ? cost.PlusPercent(perk.LevelInfo!.RelocationCost) : cost;
    }

    /// <summary>Notes for the next level without investing or waiting.</summary>
    public int GetUpgradeInstantCompletePrice() => TypeInfo.GetUpgradeTimeInfo(LevelAfterWork).InvestmentSkipCost;

    /// <summary>Notes for the time that the work still takes; never less than one.</summary>
    public int GetUpgradeTimerInstantCompletePrice()
    {
        var remaining = UpgradeStatus.UpgradeTimestamp - Timekeeper.CurrentPhysicsStamp;
        if (!remaining.IsPositive) return 1;

        var work = TypeInfo.GetUpgradeTimeInfo(UpgradeStatus.IsPlacement ? Level : LevelAfterWork);
        return Math.Max(1, (int)(remaining / work.TimeToUpgrade * work.NotesCost));
    }

    // In notes.
    public int GetSupplyBoosterPriceShort(Parameters.TransportableInfo transportable) =>
        GetSupplyBoosterPrice(transportable, Parameters.Current.FacilitySupplyBoosterPriceMultiplierShort);
    public int GetSupplyBoosterPriceMedium(Parameters.TransportableInfo transportable) =>
        GetSupplyBoosterPrice(transportable, Parameters.Current.FacilitySupplyBoosterPriceMultiplierMedium);
    public int GetSupplyBoosterPriceLong(Parameters.TransportableInfo transportable) =>
        GetSupplyBoosterPrice(transportable, Parameters.Current.FacilitySupplyBoosterPriceMultiplierLong);

    /// <summary>The part of a booster's price that the level leaves.</summary>
    public float GetDiscountFactor() => 1 - Math.Max(0, GetAutoSupplyDiscount(Level)) / 100f;

    /// <summary>Names of all cargo that goes into what a type of factory makes, however far up the chain.</summary>
    public static List<string> GetProductionRequirements(SandboxData sandbox, Parameters.FacilityInfo facilityInfo)
    {
        List<string> names = [];
        AddRequirements(facilityInfo, []);
        return names;

        // A recipe that comes back to itself is followed only once.
        void AddRequirements(Parameters.FacilityInfo maker, HashSet<Parameters.FacilityInfo> seen)
        {
            if (!seen.Add(maker)) return;
            foreach (var ingredient in maker.Production.SelectMany(export => export.Requirements.Keys))
            {
                if (!names.Contains(ingredient.Type)) names.Add(ingredient.Type);
                foreach (var facility in sandbox.FacilityList)
                    if (facility.TypeInfo.Production.Contains(ingredient)) AddRequirements(facility.TypeInfo, seen);
            }
        }
    }

    public static bool SupplyChainContains(SandboxData sandbox, Parameters.FacilityInfo facilityInfo, List<string> requiredTypes) =>
        facilityInfo.Production.Exists(export => requiredTypes.Contains(export.Type))
            || GetProductionRequirements(sandbox, facilityInfo).Exists(requiredTypes.Contains);

    private int LevelAfterWork => LevelInfo.NextLevel?.Level ?? Level;

    private int GetSupplyBoosterPrice(Parameters.TransportableInfo transportable, int multiplier)
    {
        var coins = TransportableBasePricesForSupplyBoosterPriceCalculation.GetValueOrDefault(transportable) * multiplier * GetDiscountFactor();
        return HardCurrencyCostCalculator.SC2HCDirect((int)MathF.Round(coins));
    }

    /// <summary>Each ingredient is worth its share of the products that it goes into.</summary>
    private void CalculateBasePrices()
    {
        Dictionary<Parameters.TransportableInfo, float> prices = [];
        foreach (var export in Exports)
        {
            var worth = export.Requirements.Sum(ingredient => ingredient.Value * ingredient.Key.Value);
            if (worth == 0) continue;
            foreach (var (ingredient, count) in export.Requirements)
                prices[ingredient] = prices.GetValueOrDefault(ingredient) + (float)count * ingredient.Value / worth * export.Value;
        }
        foreach (var export in Exports)
        {
            var sum = 0f;
            foreach (var ingredient in export.Requirements.Keys) sum += prices.GetValueOrDefault(ingredient);
            prices[export] = sum;
        }
        foreach (var (cargo, price) in prices) TransportableBasePricesForSupplyBoosterPriceCalculation[cargo] = (int)MathF.Ceiling(price);
    }
}
