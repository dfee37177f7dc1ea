/*
 * Sends logo and name together for the player whom the base names.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileCompanyInfoParam : ProfileParam
{
    public required CompanyLogoData.Serialized CompanyLogo;
    public required string CompanyName;
}
