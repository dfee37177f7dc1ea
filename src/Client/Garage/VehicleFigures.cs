/*
 * Turns a vehicle type, level or fuel state into the texts, icons and bar lengths that the
 * interface shows. Show fills the back of a vehicle card: it finds the best top-level figures in
 * the catalogue, then gives each bar the share of the present level and that of the type's own
 * last level. GetCargoIcons serves the cards as well as the ships' cargo, and its empty list means
 * that everything is carried.
 */
using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The figures that cards and tooltips say about a vehicle.</summary>
public static class VehicleFigures
{
    public static bool CarriesPeople(Parameters.VehicleInfo type) => type.CargoResources.Contains("People");

    /// <summary>None for a type that carries everything.</summary>
    public static List<Sprite?> GetCargoIcons(Parameters.VehicleInfo type) => GetCargoIcons(type.CargoResources);

    /// <summary>The same for a list of goods and categories.</summary>
    public static List<Sprite?> GetCargoIcons(List<string> carried) => carried.Contains("Universal") ? [] :
    [
        .. Parameters.Current.TransportableInfos.Values
            .Where(cargo => carried.Contains(cargo.Category) || carried.Contains(cargo.Type))
            .Select(static cargo => cargo.GetObjectInfo()?.IconAndBackgroundSprite),
    ];

    /// <summary>How long it can still drive.</summary>
    public static string GetFuelText(VehicleData vehicle)
    {
        // Fuel counts as seconds of driving. Rounding comes before the test, so 0.4 reads as out
        // of fuel and 0.6 as one second.
        var seconds = (int)MathF.Round(vehicle.Fuel);
        return seconds < 1 ? LocalizedTerms.General.OUT_OF_FUEL_TEXT : QelTimespan.FromSeconds(seconds).ToStringLocalizedReadableShortPartial();
    }

    /// <summary>The bars measure against the best that any type reaches; the load against its own kind, unless told otherwise.</summary>
    public static void Show(this VehicleBack back, Parameters.VehicleInfo type, Parameters.VehicleLevelInfo level, bool amongAll = false)
    {
        // The last entry of LevelInfos is taken as the best, so the levels must be in rising
        // order.
        var top = type.LevelInfos[^1];
        var tops = Parameters.Current.VehicleInfos.Values.Select(static other => other.LevelInfos[^1]).ToList();
        // Kept as a float so that the divisions below don't drop their fraction: a load of 20
        // against a best of 80 gives 0.25.
        float load = tops.Where(other => amongAll || CarriesPeople(other.BaseInfo) == CarriesPeople(type))
            .Max(static other => other.MaxCargoCount);
        float tank = tops.Max(static other => other.MaxFuel), speed = tops.Max(static other => other.Speed);
        var loading = tops.Min(static other => other.LoadUnload.Milliseconds);

        back.Load.Show(LocalizationHelper.Format(level.MaxCargoCount), level.MaxCargoCount / load, top.MaxCargoCount / load);
        back.Tank.Show(QelTimespan.FromSeconds(level.MaxFuel).ToStringLocalizedReadableShortPartial(), level.MaxFuel / tank, top.MaxFuel / tank);
        back.Speed.Show(Texts.Format("Utility/KM_PER_HOUR_PARAM_0", level.Speed), level.Speed / speed, top.Speed / speed);
        back.Loading.Show(level.LoadUnload.ToStringLocalizedReadableLongWithFraction(), GetLoadingShare(level), GetLoadingShare(top));

        var icons = GetCargoIcons(type);
        back.Cargo.Show(icons);
        back.AnyCargo.Text = icons.Count == 0 ? Texts.Translate("Routes/CARRIES_ALL") : "";

        // Less time is better, so the share is turned round: with a fastest time of 2000 ms, a
        // level that needs 4000 ms gets 0.5. The floor of 1 avoids a division by zero.
        float GetLoadingShare(Parameters.VehicleLevelInfo info) => (float)loading / Math.Max(1, info.LoadUnload.Milliseconds);
    }
}
