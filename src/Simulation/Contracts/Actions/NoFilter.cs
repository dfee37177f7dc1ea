namespace Simulation.Contracts.Actions;

public class NoFilter : ContractFilter;
