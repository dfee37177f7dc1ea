/*
 * Adds no members; its class alone tells it from other filters.
 */
namespace Simulation.Contracts;

public class CityFilter : ContractFilter;
