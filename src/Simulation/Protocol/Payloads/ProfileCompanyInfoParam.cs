/*
 * Carries a player's company logo and name together, both required.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads;

public sealed class ProfileCompanyInfoParam : ProfileParam
{
    public required CompanyLogoData.Serialized CompanyLogo;
    public required string CompanyName;
}
