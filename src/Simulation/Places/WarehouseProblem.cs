/*
 * Names the troubles that CheckProblem of a warehouse can be asked about.
 */
namespace Simulation.Places;

public enum WarehouseProblem { MissingRoad, DropOff, PickUp }
