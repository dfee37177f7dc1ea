/*
 * Adds no member to ContractFilter; only its type sets it apart.
 */
namespace Simulation.Contracts;

public class NoFilter : ContractFilter;
