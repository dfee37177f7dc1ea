/*
 * Carries a level and three resource amounts, with a required origin.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ResetDataParam : ParamBase
{
    public int Coins;
    public required string From;
    public int Fuel;
    public int Level;
    public int Notes;
}
