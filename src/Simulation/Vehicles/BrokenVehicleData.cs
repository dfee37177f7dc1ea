using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Simulation.Vehicles;

/// <summary>A wreck that the player may repair and keep. It is saved in its live form; its configuration is found again by its name.</summary>
public sealed class BrokenVehicleData : SandboxDataChildEntity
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

    /// <summary>The wreck's type; none when the game has no such wreck any more.</summary>
    public Parameters.BrokenVehicleConfiguration? Configuration =>
        Parameters.Current.BrokenVehicleConfigurations.Find(configuration => configuration.Name == Name);

    public static BrokenVehicleData Create(SandboxData sandbox, int id, Parameters.BrokenVehicleConfiguration configuration)
    {
        var wreck = new BrokenVehicleData(configuration) { ID = id, Sandbox = sandbox };
        sandbox.BrokenVehicles.Add(wreck);
        sandbox.KnownWrecks.Add(wreck.Name);
        Presenters.Entities.Created(wreck, withOverlay: true);
        return wreck;
    }

    public void StartRepairingVehicle()
    {
        State = BrokenVehicleState.Repairing;
        RepairCompletionTime = GetEndOfRepair(Timekeeper.CurrentPhysicsStamp);
    }

    /// <summary>However far ahead the clock was when the repair began, it takes no longer than one that begins now.</summary>
    public void LimitRepair(Timestamp now)
    {
        if (Configuration is not null && RepairCompletionTime > GetEndOfRepair(now)) RepairCompletionTime = GetEndOfRepair(now);
    }

    public QelTimespan GetRemainingRepairTimeSpan() => RepairCompletionTime - Timekeeper.CurrentPhysicsStamp;

    /// <summary>Empty unless it is being repaired. Whoever asks after the time is up completes the repair.</summary>
    public string GetRemainingRepairTime()
    {
        CompleteIfDue();
        return State == BrokenVehicleState.Repairing ? GetRemainingRepairTimeSpan().ToStringLocalizedReadableShortPartial() : "";
    }

    public void CompleteIfDue()
    {
        if (State == BrokenVehicleState.Repairing && GetRemainingRepairTimeSpan() < QelTimespan.Zero) CompleteRepairing();
    }

    public void CompleteRepairing()
    {
        State = BrokenVehicleState.Completed;
        Presenters.Sounds.Play(UIAudioTypes.RequestCompletedMedium);
        Presenters.Vehicles.WreckRepaired(this);
    }

    public bool InstantCompleteRepairWithNotes(int price)
    {
        if (Sandbox.Player?.TryPayNotes(price, "") != true) return false;

        CompleteRepairing();
        Sandbox.SendEvent.InstantCompleteBrokenVehicleRepair(price);
        return true;
    }

    /// <summary>The player gets what was repaired, and only then the wreck disappears.</summary>
    public void Claim()
    {
        if (State != BrokenVehicleState.Completed) return;

        var configuration = Configuration!;
        new VehicleRewardData { Type = configuration.RewardedVehicleType, Amount = configuration.RewardedVehicleAmount, Level = 1 }.Reward(Sandbox);
        Remove();
    }

    public void Remove()
    {
        Presenters.Entities.Deleting(this);
        Sandbox.SendEvent.RemoveBrokenVehicle(this);
        Sandbox.BrokenVehicles.Remove(this);
    }

    private Timestamp GetEndOfRepair(Timestamp start) => start + QelTimespan.FromMinutes(Configuration!.RepairDuration);
}
