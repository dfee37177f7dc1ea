using Simulation.Model;
using Simulation.Vehicles;

namespace Simulation.Events;

/// <summary>What concerns vehicles and wrecks.</summary>
public partial class SandboxEventProcessor
{
    public static void VehicleUpgradeAll(SandboxData sandbox, List<int> ids, int toLevel)
    {
        foreach (var id in ids)
        {
            var vehicle = sandbox.VehicleDictionary[id];
            for (var level = vehicle.Level; level < toLevel; level++) vehicle.TryLevelUp();
        }
    }

    /// <summary>The server's part of a paid repair. The message names only the price: it is for the wreck under repair that costs so much.</summary>
    public static void InstantCompleteBrokenVehicleRepair(SandboxData sandbox, int notesPrice)
    {
        if (sandbox.BrokenVehicles.Find(wreck => wreck.State == BrokenVehicleState.Repairing && wreck.Configuration!.RepairInstantCompletionNotesCost == notesPrice) is not { } wreck)
        {
            sandbox.LogError("no wreck is being repaired that costs", notesPrice, "notes to complete");
            return;
        }

        sandbox.Player!.PayWithNotes(notesPrice);
        wreck.CompleteRepairing();
    }
}
