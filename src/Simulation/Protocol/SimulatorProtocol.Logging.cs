/*
 * Logs the packets of a link, with as much of each as its type allows: nothing for frequent ones,
 * the length for long or personal ones, the full text for others. Send calls LogSending before the
 * connection gets the packet, and ProcessPacket calls LogReceived before the handler runs.
 */
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Protocol;

public abstract partial class SimulatorProtocol
{
    private void LogSending(SimulationDataPacket packet)
    {
        // An unknown name only adds an error to the log; Send passes the packet on all the same.
        if (!Enum.TryParse(packet.Type, out Types type))
            LogErrorNoTrace("sending packet with unexpected type", packet.HeaderString, "length", packet.DataString.Length);

        if (IsFrequent(type) || type is Types.Handshake or Types.Ping) return;
        if (IsLengthOnly(type)) LogNoTrace("sending", packet.Type, "data length", packet.DataString.Length);
        else if (packet.DataString.Length == 0) LogNoTrace("sending", packet.Type);
        else LogNoTrace("sending", packet.Type, packet.DataString);
    }

    private void LogReceived(SimulationDataPacket packet)
    {
        // ProcessPacket comes here only with a type from its dispatch table, whose keys are names
        // of this enum, so the parse finds it.
        var type = Enum.Parse<Types>(packet.Type);
        if (IsFrequent(type)) return;
        if (IsLengthOnly(type)) LogNoTrace("received", packet.HeaderString, "length", packet.DataString.Length);
        else if (IsAboutCoins(type)) LogNoTrace("received", packet.HeaderString, packet.DataString, "Current coins:", Receiver?.Sandbox.Player?.Coins);
        else LogNoTrace("received", packet.HeaderString, packet.DataString);
    }

    /// <summary>
    /// The range goes by the order of the enum: a member placed between ProfileCompanyName and
    /// ProfileSet drops out of the log as well.
    /// </summary>
    private static bool IsFrequent(Types type) =>
        type is Types.ChatMessage or Types.ChatRead or Types.FriendAdd or >= Types.ProfileCompanyName and <= Types.ProfileSet;

    /// <summary>Long data, and data that tells more of a person or a device than a log may keep: logs are stored and sent to the support.</summary>
    private static bool IsLengthOnly(Types type) => type
        is Types.Init or Types.LogScreenshot or Types.AllianceProjectLeaderboard or Types.AllianceSearch or Types.EventLeaderboard
        or Types.AccountAppleLogin or Types.NotificationToken or Types.SupportMessage
        or Types.PlayerResetOrEnableCheats or Types.InvitationReceived or Types.StateSet or Types.CheckNoAds;

    /// <summary>
    /// The coins logged with these are the balance before the event, since its handler hasn't run
    /// yet.
    /// </summary>
    private static bool IsAboutCoins(Types type) => type
        is Types.FacilityUpgradeInvestment or Types.RoadUpgrade or Types.VehicleCreate or Types.VehicleSell or Types.VehicleUpgrade or Types.RequestEvent;
}
