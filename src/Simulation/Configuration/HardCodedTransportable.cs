/*
 * Builds the two shared cargo records that mean no cargo, both in the None category; each is one
 * instance, so a change to it shows wherever it is used.
 */
namespace Simulation.Configuration;

/// <summary>Cargo that stands for having none.</summary>
public static class HardCodedTransportable
{
    public static readonly Parameters.TransportableInfo NoTransportable = Create(HardCodedTransportableType.NoTransportable);
    public static readonly Parameters.TransportableInfo EmptyTransportable = Create(HardCodedTransportableType.EmptyTransportable);

    private static Parameters.TransportableInfo Create(string type) => new() { Type = type, Category = HardCodedTransportableCategoryType.None };
}
