/*
 * Turns a voyage's distance, the ship's speed and its loading time into five legs that follow each
 * other without gaps: each leg ends at the very value where the next begins. VoyageLog adds these
 * spans to the present time when it writes its lines in advance.
 */
using Simulation.Configuration;

namespace Simulation.Harbour;

/// <summary>When each part of a voyage begins and ends, counted from the departure. Goods are loaded around the middle of it.</summary>
public readonly record struct VoyageLogTimespan(
    QelTimespan NearHomeStart, QelTimespan NearHomeEnd,
    QelTimespan RandomVoyageStart, QelTimespan RandomVoyageEnd,
    QelTimespan ForeignHarborStart, QelTimespan ForeignHarborEnd,
    QelTimespan ReturnRandomVoyageStart, QelTimespan ReturnRandomVoyageEnd,
    QelTimespan ReturnNearHomeStart, QelTimespan ReturnNearHomeEnd)
{
    public static VoyageLogTimespan CalculateVoyageLogTimespan(ShipData ship, TradeCity city)
    {
        var nearHomeArea = Parameters.Current.SeaportVoyageLogConfig.NearHomeArea;
        // The distance covers the way out and back, and loading lies within that time. At 10 km/h,
        // 100 km with a 20 km home area and 2 h of loading give bounds at 0, 2, 4, 6, 8 and 10 h.
        var end = TimeFor(city.DistanceInKM);
        var (middle, halfLoading) = (end / 2, ship.LevelInfo.LoadUnload / 2);
        if (middle < halfLoading) ship.Sandbox.LogErrorNoTrace("ShipLoadingHalfTime is longer than voyage midPoint");

        var (leftHome, nearsHome) = (TimeFor(nearHomeArea), TimeFor(city.DistanceInKM - nearHomeArea));
        var (arrival, departure) = (middle - halfLoading, middle + halfLoading);
        return new(QelTimespan.Zero, leftHome, leftHome, arrival, arrival, departure, departure, nearsHome, nearsHome, end);

        QelTimespan TimeFor(int kilometres) => QelTimespan.FromMilliseconds(QelTimespan.HoursToMilliseconds(kilometres / ship.SpeedKmPerHour));
    }
}
