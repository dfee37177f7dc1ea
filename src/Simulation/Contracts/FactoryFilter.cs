/*
 * Takes everything from ContractFilter and differs by its type alone.
 */
namespace Simulation.Contracts;

public class FactoryFilter : ContractFilter;
