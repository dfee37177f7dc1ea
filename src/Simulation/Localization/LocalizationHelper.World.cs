/*
 * Builds player-facing text for things in the world. Facilities and vehicles pass their type to
 * the overloads that name a type, a city is looked up by its own key, and an upgrade log becomes a
 * list of translated attribute names.
 */
using System.Text;
using Engine.Logs;
using Simulation.Catalog;
using Simulation.Model;
using Simulation.Places;
using Simulation.Vehicles;

namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    public static string GetLocalizedName(FacilityData facility) => GetLocalizedName(facility.TypeInfo);

    public static string GetLocalizedName(VehicleData vehicle, bool forceBaseName = false) =>
        GetLocalizedName(vehicle.TypeInfo, vehicle.Variant, forceBaseName);

    public static string GetLocalizedName(CityData city)
    {
        // An empty key counts like a null one: the city then shows its raw name, the same in every
        // language.
        if (string.IsNullOrEmpty(city.LocalizationKey))
        {
            Log.Warning("GetLocalizedName( CityData ) city.LocalizationKey was null!, fallback to city.Name ");
            return city.Name;
        }
        return TranslateOrWarn(city.LocalizationKey, "GetLocalizedName( CityData )");
    }

    /// <summary>Empty when no town of the player's world is called so.</summary>
    public static string GetCityName(string name) => SandboxData.Client?.Cities.Find(city => city.Name == name)?.GetLocalizedName() ?? "";

    /// <summary>A line for each thing that the upgrade changes.</summary>
    public static string GetUpgradeTitle(FacilityUpgradeChangeLog log)
    {
        var looks = ObjectParams.Current;
        var text = new StringBuilder();
        // The order here is the order of the lines, and each ends with a line break, the last
        // included. A changed attribute whose term is null adds a blank line, so "EMPTY" comes
        // back only when no flag is set.
        foreach (var (changed, term) in new[]
        {
            (log.LoadingSpeedMultiplierChanged, looks.AttributeLocalizationKeyLoadSpeed),
            (log.AdditionalPlatformsChanged, looks.AttributeLocalizationKeyAdditionalPlatform),
            (log.CapacityIncreaseChanged, looks.AttributeLocalizationKeyCapacity),
            (log.AutoSupplyDiscountPercentageChanged, looks.AttributeLocalizationKeyAutoSupplyDiscount),
            (log.MovableChanged, looks.AttributeLocalizationKeyMovable),
        })
            if (changed) text.Append(Texts.Translate(term ?? "")).Append('\n');
        return text.Length == 0 ? "EMPTY" : text.ToString();
    }
}
