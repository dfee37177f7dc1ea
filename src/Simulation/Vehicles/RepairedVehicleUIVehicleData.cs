using Simulation.Configuration;

namespace Simulation.Vehicles;

/// <summary>The offer to trade a repaired vehicle in for a better one.</summary>
public class RepairedVehicleUIVehicleData
{
    public RepairedVehicleUIVehicleData(VehicleData repairedVehicle)
    {
        RepairedVehicleData = repairedVehicle;
        BrokenVehicleConfiguration = Parameters.Current.BrokenVehicleConfigurations.First(wreck => wreck.RewardedVehicleType == repairedVehicle.TypeInfo.Type);
        var type = Parameters.Current.VehicleInfos[BrokenVehicleConfiguration.UpgradeToVehicleType];
        UpgradeToVehicleData = new() { TypeInfo = type, LevelInfo = type.LevelInfos[0] };
    }

    public Parameters.BrokenVehicleConfiguration BrokenVehicleConfiguration { get; }
    public VehicleData RepairedVehicleData { get; }

    /// <summary>Only to be shown; it is in no world.</summary>
    public VehicleData UpgradeToVehicleData { get; }

    /// <summary>Whether it is of a type that wrecks turn into.</summary>
    public static bool IsOnOfferFor(VehicleData vehicle) =>
        Parameters.Current.BrokenVehicleConfigurations.Exists(wreck => wreck.RewardedVehicleType == vehicle.TypeInfo.Type);
}
