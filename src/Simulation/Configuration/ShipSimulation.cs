namespace Simulation.Configuration;

/// <summary>How ships move along their paths on screen.</summary>
public class ShipSimulation
{
    public float ArrivedBeforeEndVoyageTimeOffset;
    public float LastPointAccuracy;
    public float PointAccuracy;
    public float RotSpeed;
    public float ShipArrivedDelayAudio;
    public float Speed;
}
