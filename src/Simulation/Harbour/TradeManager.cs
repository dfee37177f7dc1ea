using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Harbour;

/// <summary>Makes up trade deals on the server, and fits them to the ship that looks at them on both ends.</summary>
public static partial class TradeManager
{
    public static TradeDeal? GenerateTradeDeal(SandboxData sandbox, SeaportData seaport) => throw new NotSupportedException("Nobody trades yet");

    public static TradeDeal RefreshTradeDeal(SandboxData sandbox, SeaportData seaport, int slotIndex, ShipLevelInfo? shipLevelInfo) =>
        throw new NotSupportedException("Nobody trades yet");

    public static ShipLevelInfo GetBestShipInfo(SandboxData sandbox) => throw new NotSupportedException("Nobody trades yet");
}
