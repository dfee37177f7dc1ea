/*
 * Carries a player's company name alone, without the logo.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ProfileCompanyNameParam : ProfileParam
{
    public required string CompanyName;
}
