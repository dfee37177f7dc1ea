/*
 * Keeps the reached checkpoint of each tutorial module in Sandbox.TutorialCheckpoints, keyed by
 * module name. The handlers change that dictionary on both ends, and ConfirmModule then has the
 * server send the same payload back.
 */
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Simulation.Events;

/// <summary>How far the player is in the tutorial. A checkpoint only moves on, and a module that is done stays done until it is reset.</summary>
public sealed partial class SandboxEventReceiver
{
    public void TutorialCheckpointTrigger(SimulationDataPacket packet)
    {
        var data = packet.GetData<TutorialModuleParam>();
        var checkpoints = Sandbox.TutorialCheckpoints;
        var isKnown = checkpoints.TryGetValue(data.ModuleName, out var reached);
        // A finished module is left alone, and this early return also skips the confirmation.
        if (isKnown && reached == SandboxData.TutorialDone) return;

        // With checkpoint 3 reached, a message for 5 moves on and one for 2 changes nothing.
        // TutorialDone is tested separately, so it is accepted however it compares with the
        // reached number. The confirmation below goes out even when nothing moved.
        var movesOn = !isKnown || reached < data.CurrentCheckpoint || data.CurrentCheckpoint == SandboxData.TutorialDone;
        if (movesOn) checkpoints[data.ModuleName] = data.CurrentCheckpoint;
        ConfirmModule(SimulatonDataPacketTypes.TutorialModuleCheckpointTrigger, data);
    }

    public void TutorialModuleReset(SimulationDataPacket packet)
    {
        var data = packet.GetData<TutorialModuleParam>();
        // Without an entry the module counts as unknown, so the next trigger is accepted whatever
        // its number. Removing an absent name does nothing.
        Sandbox.TutorialCheckpoints.Remove(data.ModuleName);
        ConfirmModule(SimulatonDataPacketTypes.TutorialModuleReset, data);
    }

    public void TutorialModuleSetDone(SimulationDataPacket packet)
    {
        var data = packet.GetData<TutorialModuleParam>();
        Sandbox.TutorialCheckpoints[data.ModuleName] = SandboxData.TutorialDone;
        ConfirmModule(SimulatonDataPacketTypes.TutorialModuleSetDone, data);
    }

    private void ConfirmModule(SimulatonDataPacketTypes type, TutorialModuleParam data)
    {
        // Only the server answers; a client that confirmed as well would send the packet back in
        // turn.
        if (!IsClient) Confirm(type, data);
    }
}
