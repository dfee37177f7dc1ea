namespace Simulation.LiveEvents;

/// <summary>Points for each unit delivered.</summary>
public class EventObjectiveTransportInfo : EventObjectiveBaseInfo
{
    public TargetType Type;

    /// <summary>The cargo types that count.</summary>
    public List<string> Resources = [];

    public bool Counts(TargetType destination, string cargo) => (Type == TargetType.Any || Type == destination) && Resources.Contains(cargo);

    public enum TargetType { Any, City, Facility, Warehouse }
}
