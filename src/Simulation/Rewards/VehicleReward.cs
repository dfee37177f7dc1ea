namespace Simulation.Rewards;

/// <summary>Vehicles of a fixed type.</summary>
public class VehicleReward : Reward<VehicleRewardData>;
