/*
 * Carries a company's value as a long, beyond an int's range.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ProfileCompanyValueParam : ProfileParam
{
    public long CompanyValue;
}
