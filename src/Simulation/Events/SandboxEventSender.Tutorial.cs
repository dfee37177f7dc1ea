using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Simulation.Events;

/// <summary>How far the player is in the tutorial. The world's own record follows when the server confirms it.</summary>
public sealed partial class SandboxEventSender
{
    public void TutorialTriggerCheckpoint(string moduleName, int checkpoint, int totalCheckpoints) =>
        SendModule(SimulatonDataPacketTypes.TutorialModuleCheckpointTrigger, moduleName, checkpoint, totalCheckpoints);

    /// <summary>The module can start anew.</summary>
    public void TutorialModuleReset(string moduleName) => SendModule(SimulatonDataPacketTypes.TutorialModuleReset, moduleName, -1, -1);

    public void TutorialModuleSetDone(string moduleName) => SendModule(SimulatonDataPacketTypes.TutorialModuleSetDone, moduleName, -1, -1);

    private void SendModule(SimulatonDataPacketTypes type, string moduleName, int checkpoint, int totalCheckpoints) =>
        Send(type, new TutorialModuleParam { ModuleName = moduleName, CurrentCheckpoint = checkpoint, TotalCheckpoints = totalCheckpoints });
}
