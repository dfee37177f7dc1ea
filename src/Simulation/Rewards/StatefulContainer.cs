namespace Simulation.Rewards;

/// <summary>An entry of a daily-reward track, and how far the player got with it.</summary>
public class StatefulContainer
{
    public bool Claimable;
    public bool Claimed;
    public bool Missed;
}
