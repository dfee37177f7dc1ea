namespace Simulation.Places;

/// <summary>How the perks of an alliance change the figures of a building.</summary>
internal static class AlliancePerkExtensions
{
    /// <summary>So many percent more, or less below zero; cut off to a whole number.</summary>
    public static int PlusPercent(this int value, int percent) => (int)(value * (1 + percent / 100d));
}
