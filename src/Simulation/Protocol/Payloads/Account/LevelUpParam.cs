namespace Simulation.Protocol.Payloads.Account;

public sealed class LevelUpParam : LevelParam
{
    /// <summary>When the show of the level began, and with it the offers that it brings; 0 for just now.</summary>
    public Timestamp Reached;
}
