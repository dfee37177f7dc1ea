/*
 * Says how a PropPoolObject is turned, starting as Original, the zero value.
 */
namespace Simulation.Catalog.Props;

public enum PropRotation { Original, FaceRoadCenter, FaceRoadDirection, Random, Set }
