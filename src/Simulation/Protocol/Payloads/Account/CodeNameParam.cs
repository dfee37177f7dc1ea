/*
 * Pairs a language's code with its name; whoever creates it has to set both.
 */
namespace Simulation.Protocol.Payloads.Account;

/// <summary>A language.</summary>
public sealed class CodeNameParam : ParamBase
{
    public required string Code;
    public required string Name;
}
