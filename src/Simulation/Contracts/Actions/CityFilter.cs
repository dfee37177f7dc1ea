namespace Simulation.Contracts.Actions;

public class CityFilter : ContractFilter;
