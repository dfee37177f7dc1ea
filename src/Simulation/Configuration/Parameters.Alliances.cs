/*
 * Holds the alliance settings: limits on texts and searches, levels, currencies, roles, boosters,
 * perks, the project, the leaderboard and chat terms. It is data without logic, filled from
 * outside and read by other code. The sections start as empty objects and lists, so one that the
 * data leaves out reads as zeros and empty strings instead of null.
 */
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>
    /// The lengths come in pairs, and a minimum must not exceed its maximum or no text fits. None
    /// has a fallback in code: a limit missing from the data is 0.
    /// </summary>
    public int AllianceNameMinLength;
    public int AllianceNameMaxLength;
    public int AllianceDescMinLength;
    public int AllianceDescMaxLength;
    public int AllianceApplicationMinLength;
    public int AllianceApplicationMaxLength;
    public int AllianceSearchAllCountMax;
    public int AllianceSearchSuggestionsCountMax;
    public AllianceGeneralInfo AllianceGeneral = new();
    public List<AllianceLevelInfo> AllianceLevels = [];
    /// <summary>
    /// The three currencies share one shape and differ only in their values, so code can handle an
    /// AllianceCurrencyInfo without knowing which it has.
    /// </summary>
    public AllianceCurrencyInfo AllianceCurrencyNotebook = new();
    public AllianceCurrencyInfo AllianceCurrencyPhone = new();
    public AllianceCurrencyInfo AllianceCurrencyLaptop = new();
    public List<IDLocalization> AllianceTags = [];
    public int AllianceTagCount;
    public AllianceLogoInfo AllianceLogo = new();
    public AllianceBoostersInfo AllianceBoosters = new();
    public AlliancePerksInfo AlliancePerks = new();
    public AllianceProjectInfo AllianceProject = new();
    public AlliancePermissionsInfo AlliancePermissions = new();
    /// <summary>
    /// Which role stands above which comes from the Rank inside each object, not from the order of
    /// these fields.
    /// </summary>
    public AllianceRoleInfo AllianceRoleMember = new();
    public AllianceRoleInfo AllianceRoleManager = new();
    public AllianceRoleInfo AllianceRoleDirector = new();
    public AllianceRoleInfo AllianceRoleCEO = new();
    public AllianceLeaderboardInfo AllianceLeaderboard = new();
    public AllianceChatSystemMessageLocalizationInfo AllianceChatSystemMessageLocalizations = new();

    public class AllianceGeneralInfo
    {
        public int ApplicationIncomingMax;
        public int ApplicationOutgoingMax;
        public int CreationCostNotes;

        /// <summary>Before the member-cap perk.</summary>
        public int MemberCap;

        public int ProjectTaskCount;
    }

    public class AllianceLevelInfo : LevelInfo<AllianceLevelInfo>
    {
        public int ExperienceRequirement;
    }

    public class AllianceCurrencyInfo
    {
        public string Localization = "";
        public int MaxAmount;
        public int MaxPurchase;

        /// <summary>The worth of one unit in notes.</summary>
        public int NotesValue;
    }

    public class AllianceRoleInfo
    {
        public string Localization = "";

        /// <summary>A higher rank stands above a lower one.</summary>
        public int Rank;
    }

    /// <summary>
    /// The weights are whole numbers, so a ratio such as 1.5 to 1 has to be written as 3 to 2.
    /// </summary>
    public class AllianceLeaderboardInfo
    {
        public int DonationWeight;
        public int PremiumTaskWeight;
    }

    /// <summary>The term of each line that the game itself writes into an alliance's chat.</summary>
    public class AllianceChatSystemMessageLocalizationInfo
    {
        /// <summary>
        /// BoosterUpgrade and LevelUpBooster are separate terms, as are PerkUpgrade and
        /// LevelUpPerk, so filling one leaves the other empty.
        /// </summary>
        public string BoosterActivate = "";
        public string BoosterUpgrade = "";
        public string Demote = "";
        public string Donate = "";
        public string Join = "";
        public string Kick = "";
        public string Leave = "";
        public string LevelUpBooster = "";
        public string LevelUpPerk = "";
        public string PerkUpgrade = "";
        public string Promote = "";
    }
}
