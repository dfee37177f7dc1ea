/*
 * Adds an index to an integer ID; TradeDealGenerateRequest builds on it.
 */
namespace Simulation.Protocol.Payloads;

public class IDIndexParam : IDParam<int>
{
    public int Index;
}
