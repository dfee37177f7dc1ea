/*
 * Names the states of a trade slot, such as waiting InDelay before it is Ready.
 */
namespace Simulation.Harbour;

public enum TradeDealStatus { Ready, InProgress, Finished, InDelay }
