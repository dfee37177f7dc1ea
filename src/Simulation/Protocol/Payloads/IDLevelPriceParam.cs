/*
 * Joins a text ID and a level with an alliance price.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class IDLevelPriceParam : ParamBase
{
    public required string ID;
    public int Level;
    public AlliancePriceTriple Price;
}
