using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Vehicles;

/// <summary>What a vehicle costs, and what its owner does with it.</summary>
public sealed partial class VehicleData
{
    /// <summary>Coins, also for a premium type.</summary>
    public int RefundValue
    {
        get
        {
            var value = (int)MathF.Round(TypeInfo.GetCostCoinsCumulative(Level) * Parameters.Current.VehicleSellMultiplier);
            return Sandbox.Player?.Alliance?.Perks.Truck is { Level: not 0 } perk ? (int)(value * (1 + perk.LevelInfo!.SellPrice / 100)) : value;
        }
    }

    /// <summary>Notes for a premium type, else coins.</summary>
    public int UpgradeCost => throw new NotSupportedException("No vehicle can be upgraded yet");

    public int UpgradeCostToLevel(int targetLevel) => throw new NotSupportedException("No vehicle can be upgraded yet");
    public int GetUpgradeUpCostCoinsFromTo(int targetLevel) => throw new NotSupportedException("No vehicle can be upgraded yet");
    public bool TryLevelUp() => throw new NotSupportedException("No vehicle can be upgraded yet");
    public float GetRelativeFuel() => Fuel / LevelInfo.MaxFuel;
    public bool HasLostEnoughFuelForRefuel() => throw new NotSupportedException("No vehicle can be refuelled yet");
    public string GetAnalyticsName() => throw new NotSupportedException("No vehicle can drive yet");

    public void RefuelIntent() => throw new NotSupportedException("No vehicle can be refuelled yet");
    public void ParkIntent() => throw new NotSupportedException("No vehicle can drive yet");
    public void SellIntent() => throw new NotSupportedException("No vehicle can be sold yet");
    public void RemoveIntent() => throw new NotSupportedException("No vehicle can be sold yet");

    public static void UpgradeVehicles(List<int> ids, int targetLevel, string type, Price price) => throw new NotSupportedException("No vehicle can be upgraded yet");
}
