/*
 * Tells apart three troubles of a factory: missing road, drop-off, pick-up.
 */
namespace Simulation.Places;

public enum FactoryProblem { MissingRoad, DropOff, PickUp }
