/*
 * A wreck starts at NotStarted, the default, and can be claimed only when Completed.
 */
namespace Simulation.Vehicles;

public enum BrokenVehicleState { NotStarted, Repairing, Completed }
