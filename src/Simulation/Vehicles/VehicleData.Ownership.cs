using Simulation.Alliances.Perks;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Simulation.Vehicles;

/// <summary>The price of a vehicle, and what its owner does with it.</summary>
public sealed partial class VehicleData
{
    /// <summary>Coins, also for a premium type.</summary>
    public int RefundValue
    {
        get
        {
            var value = (int)MathF.Round(TypeInfo.GetCostCoinsCumulative(Level) * Parameters.Current.VehicleSellMultiplier);
            return AddPercent(value, TruckPerk?.SellPrice);
        }
    }

    /// <summary>Notes for a premium type, else coins. There must be a next level.</summary>
    public int UpgradeCost => AddPercent(GetCost(LevelInfo.NextLevel!), TruckPerk?.UpgradeCost);

    private AlliancePerkTruckLevelInfo? TruckPerk => Sandbox.Player?.Alliance?.Perks.Truck.LevelInfo;

    /// <summary>Notes for a premium type, else coins; for all levels on the way.</summary>
    public int UpgradeCostToLevel(int targetLevel)
    {
        var cost = 0;
        foreach (var level in TypeInfo.LevelInfos)
            if (level.Level > Level && level.Level <= targetLevel) cost += GetCost(level);
        return AddPercent(cost, TruckPerk?.UpgradeCost);
    }

    /// <summary>The worth of the levels on the way in coins, also for a premium type.</summary>
    public int GetUpgradeUpCostCoinsFromTo(int targetLevel)
    {
        var cost = 0;
        for (var i = Level; i < Math.Min(targetLevel, TypeInfo.LevelInfos.Count); i++) cost += TypeInfo.LevelInfos[i].CostCoins;
        return cost;
    }

    /// <summary>One level up; false at the top.</summary>
    public bool TryLevelUp()
    {
        if (LevelInfo.NextLevel is not { } next) return false;

        var fill = GetRelativeFuel();
        LevelInfo = next;
        Level = next.Level;
        Sandbox.Player?.Events.Live?.ProgressVehicleUpgrade(Sandbox, TypeInfo.Type, Level);
        Fuel = Parameters.Current.RefuelVehicleOnLevelUp ? next.MaxFuel : fill * next.MaxFuel;
        Presenters.Vehicles.LevelChanged(this);
        Presenters.Entities.OverlayChanged(this);
        return true;
    }

    public float GetRelativeFuel() => Fuel / LevelInfo.MaxFuel;

    /// <summary>A nearly full tank can't be filled up.</summary>
    public bool HasLostEnoughFuelForRefuel() => LevelInfo is not null && GetRelativeFuel() < Parameters.Current.AllowRefuelAfter;

    /// <summary>One unit of the player's fuel fills any tank.</summary>
    public void RefuelIntent()
    {
        if (Sandbox.Player?.TryPayFuel(1) != true) return;

        Sandbox.SendEvent.VehicleRefuelIntent(this);
        Presenters.Analytics.VehicleRefueled(this);
        Fuel = LevelInfo.MaxFuel;
        Presenters.Sounds.Play(UIAudioTypes.VehicleRefuel);
    }

    public void ParkIntent()
    {
        Sandbox.SendEvent.VehicleRouteChange(this, null);
        Presenters.Sounds.Play(UIAudioTypes.ParkVehicle);
    }

    public void SellIntent()
    {
        Sandbox.SendEvent.VehicleSell(this);
        Presenters.Sounds.Play(UIAudioTypes.GainCoinsSellVehicle);
    }

    public void RemoveIntent() => Sandbox.SendEvent.VehicleRemove(this);

    /// <summary>The price has been paid.</summary>
    public static void UpgradeVehicles(List<int> ids, int targetLevel, string type, Price price) =>
        SandboxData.Client!.SendEvent.VehicleUpgrade(ids, targetLevel, type, price);

    private static int AddPercent(int value, decimal? percent) => percent is null ? value : (int)(value * (1 + percent.Value / 100));

    private int GetCost(Parameters.VehicleLevelInfo level) => TypeInfo.IsPremium ? level.CostNotes : level.CostCoins;
}
