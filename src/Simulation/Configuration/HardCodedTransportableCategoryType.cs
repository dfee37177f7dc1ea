/*
 * Names the cargo categories that code refers to directly, as string constants.
 */
namespace Simulation.Configuration;

public static class HardCodedTransportableCategoryType
{
    public const string None = "None";
    public const string Universal = "Universal";
    public const string People = "People";
    public const string All = "All";
}
