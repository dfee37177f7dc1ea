/*
 * Numbers the kinds of action from 0, so an unset value reads None.
 */
namespace Simulation.Contracts.Actions;

public enum ContractActionTypes { None, Transport, Spend, VehicleLevelUp, CityLevelUp, RoadLevelUp, CompleteRequest }
