namespace Simulation.Places;

/// <summary>Which requests count for contracts and live events.</summary>
public static class RequestCompleteHelper
{
    public enum Length { Small, Medium, Large, Any }
}
