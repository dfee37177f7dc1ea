/*
 * Sends only the company name for the player in the base.
 */
namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileCompanyNameParam : ProfileParam
{
    public required string CompanyName;
}
