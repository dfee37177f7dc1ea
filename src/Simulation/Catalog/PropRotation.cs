/*
 * Names the ways to turn a prop; Simulation.Catalog.Props has its own enum of this name.
 */
namespace Simulation.Catalog;

public enum PropRotation { Original, FaceRoadCenter, FaceRoadDirection, Random, Set }
