/*
 * Names the choices of scale; None is zero, so a field never set holds it.
 */
namespace Simulation.Catalog;

public enum ScaleType { None, Base, Minimum, Maximum }
