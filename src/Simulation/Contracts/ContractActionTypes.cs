/*
 * Names the kinds of contract action, with None as the default value.
 */
namespace Simulation.Contracts;

public enum ContractActionTypes { None, Transport, Spend, VehicleLevelUp, CityLevelUp, RoadLevelUp, CompleteRequest }
