namespace Simulation.Protocol;

/// <summary>One numbered event on its way.</summary>
public partial class SimulationDataPacket
{
    public int ID;
}
