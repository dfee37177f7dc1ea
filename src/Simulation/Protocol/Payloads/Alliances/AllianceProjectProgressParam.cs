/*
 * Reports points, experience, currencies and a value for one profile, which has to be named;
 * numbers left out stay 0.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProjectProgressParam : ParamBase
{
    public AlliancePriceTriple Currencies;
    public int Experience;
    public int Points;
    public required string Profile;
    public int Value;
}
