/*
 * Compares the targets, cargo and types that a task asks for with those that are reported, and
 * finds texts and a picture for them. The first argument of a match method is the asking side:
 * wildcards count only there, so swapping the arguments can change the answer. Matching cuts paths
 * up as spans through GetCategory and GetKey, while the localizing methods use PathToSimple. The
 * format methods turn two or three parts into a bit pattern that picks one term from a table.
 */
using System.Diagnostics.CodeAnalysis;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;

namespace Simulation.Goals;

/// <summary>
/// How tasks name things. Targets are a category and a key, such as "City/Any" or "Facility/Juicery"; cargo is "Resource/Apples".
/// "None" stands for anything.
/// </summary>
public static class Matcher
{
    public const string NONE = "None";
    public const string ANY = "Any";
    public const string NO_VEHICLE = "No Vehicle";

    public const string City = "City";
    public const string Facility = "Facility";
    public const string Warehouse = "Warehouse";
    public const string Resource = "Resource";

    /// <summary>The category that warehouses give themselves.</summary>
    private const string ReportedWarehouse = "WarehouseData";

    // Which of three parts are named, as bits from the first one up.
    private static readonly string[] CityTerms =
    [
        "General/TASK_COMPLETE_REQUEST_NO_PARAM", "General/TASK_COMPLETE_REQUEST_PARAMS_0",
        "General/TASK_COMPLETE_REQUEST_PARAMS_1", "General/TASK_COMPLETE_REQUEST_PARAMS_01",
        "General/TASK_COMPLETE_REQUEST_PARAMS_2", "General/TASK_COMPLETE_REQUEST_PARAMS_02",
        "General/TASK_COMPLETE_REQUEST_PARAMS_12", "General/TASK_COMPLETE_REQUEST_PARAMS_012",
    ];

    /// <summary>
    /// The bits 1, 2 and 4 stand for resource, source and target, so the order here must stay in
    /// step with the arguments in GetDeliveryFormat.
    /// </summary>
    private static readonly string[] DeliveryTerms =
    [
        "General/TASK_DELIVERY_NO_PARAMS", "General/TASK_DELIVERY_PARAMS_0",
        "General/TASK_DELIVERY_PARAMS_1", "General/TASK_DELIVERY_PARAMS_01",
        "General/TASK_DELIVERY_PARAMS_2", "General/TASK_DELIVERY_PARAMS_02",
        "General/TASK_DELIVERY_PARAMS_12", "General/TASK_DELIVERY_PARAMS_012",
    ];

    private static readonly string[] FacilityTerms =
    [
        "General/TASK_COMPLETE_FACILITY_NO_PARAM", "General/TASK_COMPLETE_FACILITY_PARAMS_0",
        "General/TASK_COMPLETE_FACILITY_PARAMS_1", "General/TASK_COMPLETE_FACILITY_PARAMS_01",
    ];

    /// <summary>
    /// "City/Any" accepts every path of the category "City", but not "Facility/Juicery". A reported
    /// "WarehouseData/X" is read as "Warehouse/X", so that "Warehouse/Any" and "Warehouse/X" both
    /// accept it.
    /// </summary>
    public static bool MatchPath(string path, string other)
    {
        if (path == NONE) return true;
        var category = GetCategory(other) is ReportedWarehouse ? Warehouse : GetCategory(other);
        return GetCategory(path).SequenceEqual(category) && MatchKey(path, other);
    }

    /// <summary>Cargo is reported without a category.</summary>
    public static bool MatchResource(string a, string b) => a == NONE || MatchKey(a, b);

    /// <summary>
    /// Null, "None" and "No Vehicle" accept every vehicle, but only as the first argument.
    /// </summary>
    public static bool MatchType(string? type, string? otherType) => IsAnyVehicle(type) || type == otherType;
    public static bool MatchType(int type, int otherType) => type == otherType;
    public static bool MatchType(RequestLength type, RequestLength otherType) => type == RequestLength.None || type == otherType;
    public static bool MatchType(Currency type, Currency otherType) => type == otherType;
    public static bool IsAnyVehicle([NotNullWhen(false)] string? type) => type is null or NONE or NO_VEHICLE;
    public static string GetRequestLengthAsPath(RequestLength length) => length.ToString();

    /// <summary>
    /// Needs at least one slash: "None" gives false and two nulls. Parts after the second are
    /// dropped, so "a/b/c" gives "a" and "b".
    /// </summary>
    public static bool PathToSimple(string path, [NotNullWhen(true)] out string? category, [NotNullWhen(true)] out string? key)
    {
        (category, key) = path.Split('/') is [var first, var second, ..] ? (first, second) : (null, null);
        return category is not null && key is not null;
    }

    public static string LocalizeTarget(string path) => !PathToSimple(path, out var category, out var key) ? "" : (category, key) switch
    {
        (City, ANY) => Texts.Translate("General/ANY_CITY"),
        (City, _) => LocalizationHelper.GetCityName(key),
        (Facility, ANY) => Texts.Translate("General/ANY_FACILITY"),
        (Facility, _) => LocalizationHelper.InSentence(LocalizationHelper.GetFacilityName(key)),
        (Warehouse, ANY) => Texts.Translate("General/ANY_WAREHOUSE"),
        (Warehouse, _) => key,
        _ => "",
    };

    public static string LocalizeResource(string path)
    {
        // Unlike MatchResource, this needs the category: a bare "Apples" gives an empty text.
        if (!PathToSimple(path, out var category, out var key) || category != Resource) return "";
        return key == ANY ? Texts.Translate("General/ANY_RESOURCE") : LocalizationHelper.InSentence(LocalizationHelper.GetResourceName(key));
    }

    public static string LocalizeVehicle(string? type) =>
        IsAnyVehicle(type) ? Texts.Translate("General/ANY_VEHICLE") : LocalizationHelper.GetVehicleNameBase(type);

    public static Sprite? SpriteResource(string path) => ObjectParams.Current.GetTransportableSprite(GetKey(path).ToString());

    public static string GetFacilityFormat(string target, string resource) => GetFormat(FacilityTerms, target, resource);
    public static string GetCityFormat(string length, string target, string resource) => GetFormat(CityTerms, length, target, resource);
    public static string GetDeliveryFormat(string resource, string source, string target) => GetFormat(DeliveryTerms, resource, source, target);

    /// <summary>
    /// Each named part adds its bit to the index. For a city request with the parts "None",
    /// "City/X" and "Resource/Apples" that is 0 + 2 + 4 = 6, the term ending in PARAMS_12. A table
    /// therefore needs 2 entries for each power: 4 for two parts, 8 for three.
    /// </summary>
    private static string GetFormat(string[] terms, params string[] parts) =>
        Texts.Translate(terms[parts.Select((part, i) => IsSpecific(part) ? 1 << i : 0).Sum()]);

    private static bool IsSpecific(string part) => part != NONE && !part.Contains(ANY, StringComparison.Ordinal);

    // Every delivery is compared with every open task, so nothing is cut up into new texts here.
    private static bool MatchKey(string path, string other) => GetKey(path) is ANY || GetKey(path).SequenceEqual(GetKey(other));
    private static ReadOnlySpan<char> GetCategory(ReadOnlySpan<char> path) => path.IndexOf('/') is >= 0 and var end ? path[..end] : path;
    /// <summary>
    /// Without a slash IndexOf gives -1, so the cut starts at 0 and the whole text is the key:
    /// "Apples" and "Resource/Apples" both give "Apples".
    /// </summary>
    private static ReadOnlySpan<char> GetKey(ReadOnlySpan<char> path) => GetCategory(path[(path.IndexOf('/') + 1)..]);
}
