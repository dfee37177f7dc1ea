using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] ServicesRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.CheckNoAds, Types.DeletePlayer, Types.PlayerResetOrEnableCheats),
    ];
}
