namespace Simulation.Contracts;

/// <summary>The player's open slots, and how many of them hold a contract in each state. Pending ones are only offered.</summary>
public record struct ContractStateCounts(int Unlocked, int Done, int Failed, int Pending, int OnGoing);
