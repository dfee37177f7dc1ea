/*
 * Lists pairs of ID and type, so mixed types fit together.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDTypeListParam : ParamBase
{
    public required List<(int ID, string Type)> DataList;
}
