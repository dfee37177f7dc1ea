/*
 * Names the cargo types that code refers to directly; their casing is part of the value.
 */
namespace Simulation.Configuration;

public static class HardCodedTransportableType
{
    public const string NoTransportable = "none";
    public const string EmptyTransportable = "empty";

    /// <summary>Passengers.</summary>
    public const string Commoner = "Commoner";

    public const string Fuel = "Fuel";
}
