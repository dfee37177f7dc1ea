/*
 * Keeps the public facts about one alliance and turns its language, region and tags into
 * configured texts. A record is built from a live AllianceData or from its serialized form; both
 * constructors set the ID and leave the rest to the matching Update, which later refreshes the
 * same object in place. Lookups go through Parameters.Current at the time of the call, and an
 * unknown language or region is shown as Other.
 */
using Simulation.Configuration;

namespace Simulation.Alliances;

/// <summary>The part of an alliance that everybody may know. All lists that show it hold the same record.</summary>
public partial class AllianceInfo
{
    public int ApplicationsCount;
    public string Description = "";
    public int EnlistmentLevelRequirement;
    public AllianceEnlistmentMode EnlistmentMode;
    /// <summary>
    /// Set by the constructors and left alone by Update, because AllianceInfoManager uses it as the
    /// key of its dictionary.
    /// </summary>
    public int ID;
    public string LanguageID = "";
    public int Level;
    public AllianceLogoData Logo = new();
    public int MembersCount;
    public int MembersCountMax;
    public string Name = "";
    public int ProjectPoints;
    /// <summary>
    /// Stays null if the record was built from serialized data without a scale, until an update or
    /// StartProject supplies one.
    /// </summary>
    public Parameters.AllianceProjectScaleInfo? ProjectScale;
    public string RegionID = "";
    public List<Parameters.IDLocalization> Tags = [];
    public int Value;

    public AllianceInfo(AllianceData data)
    {
        ID = data.ID;
        Update(data);
    }

    public AllianceInfo(Serialized data)
    {
        ID = data.ID;
        Update(data);
    }

    /// <summary>The player's own alliance.</summary>
    public static AllianceInfo? Client => AllianceData.Client is { } own ? AllianceInfoManager.Client.Find(own.ID) : null;

    /// <summary>
    /// Other comes first, then the languages marked as general, sorted by their translation.
    /// </summary>
    public static List<Parameters.IDTranslation> AllLanguagesTranslations =>
        ListTranslations(Parameters.Current.Other, Parameters.Current.Languages.Where(language => language.IsGeneral));

    public static List<Parameters.IDTranslation> AllRegionsTranslations => ListTranslations(Parameters.Current.International, Parameters.Current.Regions);

    /// <summary>
    /// Overwrites the plain fields unconditionally, but keeps the present tags, logo and scale
    /// where the data has none.
    /// </summary>
    public void Update(Serialized data)
    {
        (Name, Description, Level, LanguageID, RegionID) = (data.Name, data.Description, data.Level, data.Language, data.Region);
        (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
        (MembersCount, MembersCountMax, ApplicationsCount) = (data.MembersCount, data.MembersCountMax, data.ApplicationsCount);
        (ProjectPoints, Value) = (data.ProjectPoints, data.Value);
        if (data.Tags is not null) Tags = FindTags(data.Tags);
        if (data.Logo is not null) Logo = new(data.Logo);
        // Levels count from 1, so 0 means that no scale was sent. A record at scale 3 that
        // receives 0 stays at 3.
        if (data.ProjectScale > 0) ProjectScale = Parameters.FindLevel(Parameters.Current.AllianceProject.Scales, data.ProjectScale);
    }

    /// <summary>
    /// Replaces everything except the ID, since a live alliance has all the values at hand. Tags
    /// and logo are assigned without making a copy here, so treat them as belonging to the
    /// alliance.
    /// </summary>
    public void Update(AllianceData data)
    {
        (Name, Description, Level, LanguageID, RegionID) = (data.Name, data.Description, data.LevelInfo.Level, data.LanguageID, data.RegionID);
        (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
        (MembersCount, MembersCountMax, ApplicationsCount) = (data.Members.Count, data.GetMemberCap(), data.Applications.Count);
        (ProjectPoints, ProjectScale, Value) = (data.Project.Points, data.Project.Scale, data.Value);
        (Tags, Logo) = (data.Tags, data.Logo);
    }

    public string GetLanguageTranslation() => TranslateLanguage(LanguageID);
    public string GetRegionTranslation() => TranslateRegion(RegionID);

    /// <summary>One that is no longer configured keeps its place, without a name.</summary>
    internal static List<Parameters.IDLocalization> FindTags(List<string> ids) =>
        ids.ConvertAll(id => Parameters.Current.AllianceTags.Find(tag => tag.ID == id) ?? new());

    internal static string TranslateLanguage(string id) =>
        (Parameters.Current.Languages.Find(language => language.ID == id) ?? Parameters.Current.Other).GetTranslation();

    internal static string TranslateRegion(string id)
    {
        var rules = Parameters.Current;
        // International isn't among the configured regions that are searched, so it is put in
        // front of them to make its ID resolvable too.
        return (rules.Regions.Prepend(rules.International).FirstOrDefault(region => region.ID == id) ?? rules.Other).GetTranslation();
    }

    /// <summary>
    /// The first entry keeps its place at the top whatever its text is; sorting applies to the
    /// others alone.
    /// </summary>
    private static List<Parameters.IDTranslation> ListTranslations(Parameters.IDLocalization first, IEnumerable<Parameters.IDLocalization> others) =>
        [first.GetIDTranslation(), .. others.Select(other => other.GetIDTranslation()).Order(new Parameters.IDTranslation.TranslationComparer())];

    /// <summary>The highest value first.</summary>
    public class AllianceInfoValueComparer : IComparer<AllianceInfo>
    {
        /// <summary>
        /// The operands are swapped to sort downwards: for x worth 200 and y worth 500 it compares
        /// 500 with 200, which is positive, so x comes after y. Null counts as less than any value
        /// and therefore ends up last.
        /// </summary>
        public int Compare(AllianceInfo? x, AllianceInfo? y) => Nullable.Compare(y?.Value, x?.Value);
    }
}
