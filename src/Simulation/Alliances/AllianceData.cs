/*
 * Holds an alliance's state: settings, level, currencies, boosters, perks, project, members and
 * applications. It starts out empty, from the serialized form or from the result of a founding,
 * and is then changed in place. IsClient is fixed at construction and decides which profile
 * manager and which chat the record works with. Client is the one static reference, and is cleared
 * when the statics end. Prices come out of Currencies: CanPay compares, Pay deducts without
 * asking, and TryPay does both.
 */
using Engine.Running;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads.Alliances;

namespace Simulation.Alliances;

/// <summary>The alliance that a player belongs to. The server decides all about it, and has one record for all its members.</summary>
public sealed partial class AllianceData
{
    /// <summary>
    /// A static constructor runs before the class is first used, so the reset is registered before
    /// anybody can set Client.
    /// </summary>
    static AllianceData() => Statics.AtEnd(static () => Client = null);

    /// <summary>One of the first level that has nothing yet, not even a member.</summary>
    public AllianceData() { }

    public AllianceData(Serialized data, bool isClient)
    {
        (IsClient, ID, Name, Description, LanguageID, RegionID) = (isClient, data.ID, data.Name, data.Description, data.Language, data.Region);
        (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
        (Currencies, Experience, Value) = (data.Currencies, data.Experience, data.Value);
        // Only the level's number was sent; its requirement and its next level come from this
        // end's configuration.
        LevelInfo = Parameters.FindLevel(Parameters.Current.AllianceLevels, data.Level);
        Tags = AllianceInfo.FindTags(data.Tags);
        (Logo, LogoOwnedParts) = (new(data.Logo), new(data.LogoOwnedParts));
        (Boosters, Perks, Project) = (new(data.Boosters), new(data.Perks), new(data.Project));
        // Add throws if the same profile is listed twice, so a record with a doubled member isn't
        // accepted.
        foreach (var member in data.Members) Members.Add(member.Profile, new(member, isClient));
        Applications = data.Applications.ConvertAll(application => new AllianceApplicationData(application, isClient));
    }

    /// <summary>One that has just been founded.</summary>
    public AllianceData(AllianceCreationResultParam data, ProfileInfo creator, bool isClient = true)
    {
        (IsClient, ID, Name, Description, LanguageID, RegionID) = (isClient, data.ID, data.Name, data.Description, data.Language, data.Region);
        (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
        Tags = AllianceInfo.FindTags(data.Tags);
        (Logo, LogoOwnedParts) = (new(data.Logo), new(data.LogoOwnedParts));
        (Boosters, Perks) = (new(data.Boosters), new(data.Perks));
        // The founder is the only member and the CEO. Level, experience, currencies and project
        // keep their initial values, among them a project that starts with one member.
        Members.Add(creator.ID, new(creator, AllianceRole.CEO));
    }

    /// <summary>The alliance of the player at this end; the same as in his record.</summary>
    public static AllianceData? Client { get; set; }

    /// <summary>
    /// True unless a constructor is told otherwise, so the server must pass false, or profiles and
    /// chat would be those of the client.
    /// </summary>
    public bool IsClient { get; } = true;
    public int ID { get; init; }
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string LanguageID { get; set; } = "";
    public string RegionID { get; set; } = "";
    public List<Parameters.IDLocalization> Tags { get; set; } = [];
    public AllianceEnlistmentMode EnlistmentMode { get; set; } = AllianceEnlistmentMode.Open;
    public int EnlistmentLevelRequirement { get; set; }
    public AllianceLogoData Logo { get; set; } = new();
    public AllianceLogoPartsSetData LogoOwnedParts { get; } = new();
    /// <summary>
    /// Initializers run before the body of every constructor, so the parameters must be loaded,
    /// with at least one level, even where the level is replaced right after.
    /// </summary>
    public Parameters.AllianceLevelInfo LevelInfo { get; set; } = Parameters.Current.AllianceLevels[0];

    /// <summary>Towards the next level.</summary>
    public int Experience { get; set; }

    /// <summary>The points of this season.</summary>
    public int Value { get; set; }

    public AlliancePriceTriple Currencies { get; set; }
    public AllianceBoostersData Boosters { get; } = new();
    public AlliancePerksData Perks { get; } = new();
    public AllianceProjectData Project { get; set; } = new(startMembers: 1);

    /// <summary>Members by their IDs.</summary>
    public Dictionary<string, AllianceMemberData> Members { get; } = [];

    /// <summary>The oldest first.</summary>
    public List<AllianceApplicationData> Applications { get; } = [];

    /// <summary>
    /// The perk's cap replaces the general one and isn't added to it: with 20 in general and 25
    /// from the perk, 25 may be in. The general cap holds while the perk has no level info.
    /// </summary>
    public int GetMemberCap() => Perks.MemberCap.LevelInfo?.MemberCap ?? Parameters.Current.AllianceGeneral.MemberCap;

    public bool CanPay(AlliancePriceTriple price) => Currencies >= price;
    /// <summary>
    /// Deducts without a check. Call it only for a price that is known to be covered; otherwise use
    /// TryPay.
    /// </summary>
    public void Pay(AlliancePriceTriple price) => Currencies -= price;

    /// <summary>
    /// If it returns false, nothing has been deducted.
    /// </summary>
    public bool TryPay(AlliancePriceTriple price)
    {
        if (!CanPay(price)) return false;

        Pay(price);
        return true;
    }

    public string GetLanguageTranslation() => AllianceInfo.TranslateLanguage(LanguageID);
    public string GetRegionTranslation() => AllianceInfo.TranslateRegion(RegionID);

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(AllianceData), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(AllianceData), values);
}
