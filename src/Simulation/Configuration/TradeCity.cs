using Simulation.Catalog;
using Simulation.Harbour;

namespace Simulation.Configuration;

/// <summary>A place beyond the map that ships trade with.</summary>
public class TradeCity : SortableType<string>
{
    /// <summary>There and back.</summary>
    public int DistanceInKM = 10;

    /// <summary>Coins per kilometre in the reward.</summary>
    public float DistanceValue = 1;

    /// <summary>The fuel that the voyage takes, which a ship's tank must hold.</summary>
    public int FuelRequirement = 1;

    public ShipPathType ShipPathType;
    public int TokensReward = 1;

    public ObjectParams.TradeCityInfo? GetObjectInfo() => ObjectParams.Current.TradeCityInfos.Find(look => look.Type == Type);

    /// <summary>The type itself when there is no name for it.</summary>
    public string GetLocalizedName() => GetObjectInfo()?.GetLocalizedName() is { Length: > 0 } name ? name : Type;

    /// <summary>The way there and back, and the loading.</summary>
    public QelTimespan GetVoyageDuration(ShipData ship) =>
        QelTimespan.FromMilliseconds(QelTimespan.HoursToMilliseconds(DistanceInKM / ship.SpeedKmPerHour)) + ship.LevelInfo.LoadUnload;
}
