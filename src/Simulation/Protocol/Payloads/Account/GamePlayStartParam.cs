namespace Simulation.Protocol.Payloads.Account;

public sealed class GamePlayStartParam : ParamBase
{
    /// <summary>Experiments that are over for this player.</summary>
    public required List<string> ExpireExperiments;
}
