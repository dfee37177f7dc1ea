namespace Simulation.Shopping;

/// <summary>The periods of what is bought over time.</summary>
public static class OvertimeHelpers
{
    public enum LengthInterval { Second, Minute, Hour, Day, Days7, Days30, Days365, Month, Year, Days15, None }
}
