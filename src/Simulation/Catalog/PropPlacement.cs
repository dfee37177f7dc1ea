/*
 * Names the places for a prop; code inside Simulation.Catalog.Props binds to that namespace's own
 * enum instead.
 */
namespace Simulation.Catalog;

public enum PropPlacement { OnRoad, Left, Right, Both, RandomSide }
