/*
 * Places a PropPoolObject on or beside the road, starting as OnRoad, the zero value.
 */
namespace Simulation.Catalog.Props;

public enum PropPlacement { OnRoad, Left, Right, Both, RandomSide }
