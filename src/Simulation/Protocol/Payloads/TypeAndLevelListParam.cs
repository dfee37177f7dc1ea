/*
 * Message data with several pairs of type and level in one message.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TypeAndLevelListParam : ParamBase
{
    /// <summary>
    /// The element names exist only at compile time; reflection sees Item1 and Item2, so the order
    /// of the two matters.
    /// </summary>
    public required List<(string Type, int Level)> DataList;
}
