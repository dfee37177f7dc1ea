/*
 * Carries a company's logo and name, but no player's ID.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Profiles;

public sealed class CompanyInfoParam : ParamBase
{
    public required CompanyLogoData.Serialized CompanyLogo;
    public required string CompanyName;
}
