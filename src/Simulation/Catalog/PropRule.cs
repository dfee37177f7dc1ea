/*
 * Names the rules for spacing props; PropLayer uses the enum of its own namespace instead.
 */
namespace Simulation.Catalog;

public enum PropRule { ApproxIndex, EveryNth }
