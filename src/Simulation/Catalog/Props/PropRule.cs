/*
 * Selects the rule of a PropLayer, which starts as ApproxIndex, the zero value.
 */
namespace Simulation.Catalog.Props;

public enum PropRule { ApproxIndex, EveryNth }
