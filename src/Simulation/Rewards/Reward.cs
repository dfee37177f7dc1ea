namespace Simulation.Rewards;

/// <summary>Anything that the game pays out.</summary>
public abstract class Reward;
