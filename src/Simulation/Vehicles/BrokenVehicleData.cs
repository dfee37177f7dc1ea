using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Vehicles;

/// <summary>A wreck that the player may repair and keep. It is saved in its live form; its configuration is found again by its name.</summary>
public sealed partial class BrokenVehicleData : SandboxDataChildEntity
{
    [JsonConstructor]
    private BrokenVehicleData() { }

    public BrokenVehicleData(Parameters.BrokenVehicleConfiguration configuration)
    {
        Name = configuration.Name;
        Position = configuration.Position;
        Rotation = Quaternion.Euler(configuration.Rotation);
    }

    [JsonProperty] public string Name { get; private set; } = "";
    [JsonProperty] public BrokenVehicleState State { get; private set; }
    [JsonProperty] public Timestamp RepairCompletionTime { get; private set; }

    public Parameters.BrokenVehicleConfiguration? Configuration => Parameters.Current.BrokenVehicleConfigurations.Find(configuration => configuration.Name == Name);

    public void StartRepairingVehicle() => throw new NotSupportedException("No wreck can be repaired yet");
    public QelTimespan GetRemainingRepairTimeSpan() => RepairCompletionTime - Timekeeper.CurrentPhysicsStamp;
    public string GetRemainingRepairTime() => throw new NotSupportedException("No wreck can be repaired yet");
    public void CompleteRepairing() => throw new NotSupportedException("No wreck can be repaired yet");
    public bool InstantCompleteRepairWithNotes(int price) => throw new NotSupportedException("No wreck can be repaired yet");
}
