namespace Simulation.Contracts.Actions;

public class FactoryFilter : ContractFilter;
