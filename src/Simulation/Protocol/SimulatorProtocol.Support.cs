using Engine.Time;
using Simulation.Model;
using Simulation.Protocol.Payloads.Account;

namespace Simulation.Protocol;

public abstract partial class SimulatorProtocol
{
    private const string PlayerIDKey = "PlayerID";

    /// <summary>Sends the support everything that it needs to understand a problem, and gives the stamp under which it will be found.</summary>
    /// <param name="screenshot">As a PNG file.</param>
    /// <param name="trigger">Where the player or the developer asked for it.</param>
    /// <param name="initResponseJson">The server's answer that the world came from, if it matters.</param>
    public string SendLog(byte[]? screenshot, string trigger, string initResponseJson)
    {
        var timestamp = Clock.UtcNow.ToStringISO8601Seconds();
        var screens = Presenters.Support;
        Send(SimulatonDataPacketTypes.LogScreenshot, new LogScreenshotParam
        {
            ID = PrefsHelper.Get(PlayerIDKey, "")!,
            Timestamp = timestamp,
            Log1 = LogWatcher.GetLog1(),
            Log2 = LogWatcher.GetLog2(),
            Log3 = LogWatcher.GetLog3(),
            Log4 = LogWatcher.GetLog4(),
            InitResponse = initResponseJson,
            Trigger = trigger,
            PlayerSandbox = WriteWorld(),
            Screenshot = screenshot,
            ClientState =
                $"PlayerLevelUpDialogVisible {screens.IsLevelUpDialogVisible}\n" +
                $"ReturnExperienceHandlerIsActive {screens.IsReturnExperienceActive}\n" +
                $"ContractCompletedDialogIsActive {screens.IsContractCompletedDialogActive}\n",
            Log = LogWatcher.GetLog(),
        });
        return timestamp;
    }

    /// <summary>A world that can't be written is a reason to ask the support, not one to keep silent.</summary>
    private static string? WriteWorld()
    {
        if (SandboxData.Client is not { } sandbox) return null;

        try { return JSON.To(PlayerSandboxSerialized.FromSandbox(sandbox)); }
        catch (Exception e)
        {
            Logger.LogException(e);
            return null;
        }
    }
}
