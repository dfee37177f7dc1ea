/*
 * Carries one required name and doesn't say whose it is.
 */
namespace Simulation.Protocol.Payloads;

public sealed class NameParam : ParamBase
{
    public required string Name;
}
