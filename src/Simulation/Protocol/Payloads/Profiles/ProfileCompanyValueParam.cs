/*
 * Sends the company's value as a long, which outlasts an int.
 */
namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileCompanyValueParam : ProfileParam
{
    public long CompanyValue;
}
