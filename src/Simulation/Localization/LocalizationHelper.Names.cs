/*
 * Finds the names and descriptions of things in the game and joins them into short phrases.
 * Facilities, resources, achievements and contracts get their term from FormKey, built of a prefix
 * and a type or index, whereas buildings and vehicles carry their terms in their own info. Where a
 * translation is missing, the outcome depends on the kind: a facility shows its type in brackets,
 * a building a general type name, and a vehicle an empty text, each with a warning in the log. The
 * phrase helpers leave the order of words to translated templates.
 */
using Engine.Logs;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Contracts;

namespace Simulation.Localization;

// The term of a thing is made of its kind and its type: "Parameters/FACILITY_OIL_RIG_NAME".
public static partial class LocalizationHelper
{
    public const string CATEGORY = "Parameters";
    public const string TIPS_CATEGORY = "Tips";
    public const string FACILITY_PREFIX = "FACILITY";
    public const string TRANSPORTABLE_PREFIX = "TRANSPORTABLE";
    public const string ACHIEVEMENT_PREFIX = "ACHIEVEMENT";
    public const string CONTRACT_PREFIX = "CONTRACT";
    public const string AREA_PREFIX = "AREA";
    public const string IAP_PREFIX = "IAP";
    public const string VEHICLE_PREFIX = "VEHICLE";

    /// <summary>
    /// Describe cuts this ending off and adds the other, so "Parameters/FACILITY_OIL_RIG_NAME"
    /// leads to "Parameters/FACILITY_OIL_RIG_DESC".
    /// </summary>
    private const string NameSuffix = "_NAME";
    private const string DescriptionSuffix = "_DESC";

    /// <summary>
    /// Only spaces are replaced and the case is kept, so callers put types in capitals first: "OIL
    /// RIG" with the prefix FACILITY gives "Parameters/FACILITY_OIL_RIG".
    /// </summary>
    public static string FormKey(string prefix, string identifier) => $"{CATEGORY}/{prefix}_{identifier.Replace(' ', '_')}";

    public static string GetFacilityName(string type)
    {
        // The invariant capitals keep the key the same on every device; under Turkish rules an "i"
        // would become a dotted capital and miss the term.
        var name = Texts.TryTranslate(FormKey(FACILITY_PREFIX, type.ToUpperInvariant() + NameSuffix));
        if (name.Length > 0) return name;

        Log.Warning("GetFacilityName() translation was null!");
        // The brackets make a missing translation visible on screen, yet still tell which type it
        // was.
        return $"[{type}]";
    }

    public static string GetLocalizedName(Parameters.FacilityInfo info) => GetFacilityName(info.Type);
    /// <summary>
    /// The key has no name ending here, so Describe just appends its own. A missing description
    /// stays empty, without a warning.
    /// </summary>
    public static string GetLocalizedDesc(Parameters.FacilityInfo info) => Describe(FormKey(FACILITY_PREFIX, info.Type.ToUpperInvariant()));

    public static string GetResourceName(string type) => Texts.Translate(FormKey(TRANSPORTABLE_PREFIX, type.ToUpperInvariant()) + NameSuffix);
    public static string GetLocalizedName(Parameters.TransportableInfo info) => GetResourceName(info.Type);
    public static string GetLocalizedDesc(Parameters.TransportableInfo info) => Describe(FormKey(TRANSPORTABLE_PREFIX, info.Type.ToUpperInvariant()));

    /// <summary>
    /// The index alone makes the key, with at least two digits: 7 gives
    /// "Parameters/ACHIEVEMENT_07". The achievement only picks the overload, so a wrong index shows
    /// the text of another one.
    /// </summary>
    public static string GetLocalizedKey(QelAchievement achievement, int index) => FormKey(ACHIEVEMENT_PREFIX, index.ToString("00"));
    public static string GetLocalizedName(QelAchievement achievement, int index) => Texts.Translate(GetLocalizedKey(achievement, index) + NameSuffix);
    public static string GetLocalizedDesc(QelAchievement achievement, int index) => Texts.Translate(GetLocalizedKey(achievement, index) + DescriptionSuffix);

    /// <summary>
    /// The contract overloads, for both kinds of contract, go by the index alone and share the
    /// private helpers at the end of the class.
    /// </summary>
    public static string GetLocalizedKey(Parameters.Contract contract, int index) => GetContractKey(index);
    public static string GetLocalizedName(Parameters.Contract contract, int index) => GetContractName(index);
    public static string GetLocalizedDesc(Parameters.Contract contract, int index) => GetContractDescription(index);
    public static string GetLocalizedName(InGameContract contract, int index) => GetContractName(index);
    public static string GetLocalizedDesc(InGameContract contract, int index) => GetContractDescription(index);

    /// <summary>The description of the thing of that name in the world's tables; empty if they have none.</summary>
    public static string Describe(string nameTerm) =>
        Texts.TryTranslate((nameTerm.EndsWith(NameSuffix, StringComparison.Ordinal) ? nameTerm[..^NameSuffix.Length] : nameTerm) + DescriptionSuffix);

    public static string GetLocalizedName(ObjectParams.PlaceableBuildingInfo info) => TranslateOrTypeName(info.LocalizationNameKey, "Name");
    public static string GetLocalizedDesc(ObjectParams.PlaceableBuildingInfo info) => TranslateOrTypeName(info.LocalizationDescKey, "Desc");

    /// <summary>
    /// Looks the vehicle up by type and ignores variants. An unknown type hands on a null term
    /// instead of failing at the lookup.
    /// </summary>
    public static string GetVehicleNameBase(string type) =>
        TranslateOrWarn(ObjectParams.Current.VehicleInfos.Find(vehicle => vehicle.Type == type)?.LocalizationNameKey, "GetVehicleNameBase()");

    /// <summary>
    /// With forceBaseName the variant is replaced by an empty one, which is also the default. The
    /// quoted signature serves only as a label in the log, so it has to be kept in step by hand.
    /// </summary>
    public static string GetLocalizedName(Parameters.VehicleInfo info, string variant = "", bool forceBaseName = false) =>
        TranslateOrWarn(info.GetObjectInfo(forceBaseName ? "" : variant).LocalizationNameKey, "GetLocalizedName( Parameters.VehicleInfo info, string variant, bool forceBaseName )");

    public static string GetLocalizedDesc(Parameters.VehicleInfo info, string variant = "") =>
        TranslateOrWarn(info.GetObjectInfo(variant).LocalizationDescKey, "GetLocalizedDesc( Parameters.VehicleInfo info, string variant  )");

    /// <summary>The vehicle's cargo, in words.</summary>
    public static string GetLocalizedGargoInfo(Parameters.VehicleInfo info, string variant = "") =>
        TranslateOrWarn(info.GetObjectInfo(variant).LocalizationCargoInfoKey, "GetLocalizedGargoInfo( Parameters.VehicleInfo info, string variant  )");

    /// <summary>
    /// The translated template places both parts, so each language can choose their order and what
    /// stands between them.
    /// </summary>
    public static string FormatAttribute(string valueName, string value) => string.Format(LocalizedTerms.Utility.COLON_PARAMS_01, valueName, value);

    /// <summary>A common noun that doesn't begin its sentence: only English writes it another way there.</summary>
    public static string InSentence(string name) => name.Length > 0 && Texts.LanguageCode == "en" ? char.ToLowerInvariant(name[0]) + name[1..] : name;

    /// <summary>"+20 fuel", in the order of the language. Either may be empty.</summary>
    public static string FormatAmount(string amount, string name) => FormatCount(amount, amount.Length == 0 ? name : InSentence(name));

    /// <summary>"1 Sparrow": the same for things that keep their capital.</summary>
    public static string FormatCount(string count, string name) => Join("Utility/AMOUNT_AND_NAME_PARAMS_01", count, name);

    /// <summary>"Double pay for 3h"; the time comes with its "for".</summary>
    public static string FormatPeriod(string name, string time) => Join("Utility/NAME_AND_TIME_PARAMS_01", name, time);

    /// <summary>"Merribrook bus stop", of a name that has a line for the town and one for what stands there.</summary>
    public static string OnOneLine(string name) =>
        name.Split('\n') is [var town, var kind] ? Texts.Format("Utility/TOWN_AND_KIND_PARAMS_01", town, InSentence(kind)) : name;

    /// <summary>
    /// The name is escaped before it enters the template, so that tags in it are not read as
    /// markup.
    /// </summary>
    public static string GetGiftingNotification(string player) =>
        string.Format(LocalizedTerms.General.FUEL_GIFT_NOTIFY_FROM_PLAYER_PARAM_0, TextSanitizer.EscapeTags(player));
    public static string GetInviteRewardNotification(string player, int level) =>
        string.Format(LocalizedTerms.General.FRIEND_REACHED_LEVEL_CLAIM_REWARDS_PARAMS_01, TextSanitizer.EscapeTags(player), level);

    /// <summary>
    /// The pattern also keeps an empty list away from the random pick.
    /// </summary>
    public static string GetRandomTip() => Texts.TermsOf(TIPS_CATEGORY) is { Count: > 0 } tips ? Texts.Translate(tips.GetRandomElement()) : "";

    /// <summary>Empty when there is no such tip.</summary>
    public static string GetSpecificTip(int tipIndex)
    {
        var tips = Texts.TermsOf(TIPS_CATEGORY);
        // The index is a position in the list of terms, so it points to another tip if the order
        // of that list changes.
        return tipIndex >= 0 && tipIndex < tips.Count ? Texts.Translate(tips[tipIndex]) : "";
    }

    /// <summary>
    /// The template is used only when both parts are there, so no stray space or sign is left
    /// around an empty one. FormatAmount with "" and "Fuel" gives "Fuel"; with "+20" the template
    /// gets "+20" and, in English, "fuel". Two empty parts give an empty text.
    /// </summary>
    private static string Join(string term, string first, string second) =>
        first.Length == 0 ? second : second.Length == 0 ? first : Texts.Format(term, first, second);

    /// <summary>
    /// At least three digits, unlike the two of achievements: 7 gives "Parameters/CONTRACT_007".
    /// </summary>
    private static string GetContractKey(int index) => FormKey(CONTRACT_PREFIX, index.ToString("000"));
    private static string GetContractName(int index) => Texts.Translate(GetContractKey(index) + NameSuffix);
    private static string GetContractDescription(int index) => Texts.Translate(GetContractKey(index) + DescriptionSuffix);

    /// <summary>
    /// The last parameter, "Name" or "Desc", goes only into the log and does not affect which term
    /// is read.
    /// </summary>
    private static string TranslateOrTypeName(string? term, string what)
    {
        var text = Texts.TryTranslate(term);
        if (text.Length > 0) return text;

        // The two messages tell a building without a key from a key without a translation, as the
        // first is mended in the building's data and the second in the texts.
        Log.Warning(string.IsNullOrEmpty(term)
            ? $"ObjectParams.PlaceableBuildingInfo.Localization{what}Key was null, fallback to typename"
            : $"GetLocalized{what}( ObjectParams.PlaceableBuildingInfo info ) translation was null!, fallback to typename");
        // Names and descriptions share this fallback, so the caller gets a general word in either
        // case.
        return LocalizedTerms.General.TYPE_NAME_COSMETIC_BUILDING;
    }

    /// <summary>
    /// Unlike TranslateOrTypeName, this leaves the text empty, so callers have to cope with an
    /// empty name.
    /// </summary>
    private static string TranslateOrWarn(string? term, string caller)
    {
        var text = Texts.TryTranslate(term);
        if (text.Length == 0) Log.Warning(caller + " translation was null!, fallback to empty");
        return text;
    }
}
