using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>What the player's company is worth.</summary>
public partial class DynamicScoreData
{
    public void TransportablesArrived(Parameters.TransportableInfo transportable, int count) { }
}
