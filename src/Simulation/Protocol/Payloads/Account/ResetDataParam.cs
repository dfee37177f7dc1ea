/*
 * Carries four numbers that stay 0 unless set, and a From text that has to be given.
 */
namespace Simulation.Protocol.Payloads.Account;

public sealed class ResetDataParam : ParamBase
{
    public int Coins;
    public required string From;
    public int Fuel;
    public int Level;
    public int Notes;
}
