using Engine.Running;
using Newtonsoft.Json.Linq;
using Simulation.Alliances;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Friends;
using Simulation.Leaderboards;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;

namespace Simulation.Players;

/// <summary>Everything that belongs to one player. The server keeps the record, the client a mirror of it.</summary>
public sealed partial class PlayerData
{
    // Members that nothing reads yet. They go back into the saved form as they came.
    private readonly Dictionary<string, JToken> _others;

    public delegate void PlayerLevelChanged(int level);

    /// <summary>Only for the player at this end.</summary>
    public static event PlayerLevelChanged? OnPlayerLevelChanged;

    static PlayerData() => Statics.AtReload(static () => OnPlayerLevelChanged = null);

    /// <summary>The player at this end; none on the server, and while another world is loading.</summary>
    public static PlayerData? Client { get; set; }

    public static bool CheatsEnabled => Client?.CheatConsoleEnabled == true;

    public bool IsClient { get; }
    public SandboxData? Sandbox;

    public string ID;
    public string? FacebookID;

    /// <summary>None when the player is not signed in.</summary>
    public SignInWithAppleManager.User? UserApple;

    public string? FacebookFirstName;
    public bool UseFacebookImage;
    public string? FirebaseToken;
    public bool Discord;
    public bool CheatConsoleEnabled;
    public int ProgressResetCounter;

    /// <summary>Of the game with which the player began.</summary>
    public int StartedSimulationVersion;

    public Timestamp StartedStamp;
    public SessionManager.Data Sessions;
    public Experiments.Player Experiments;

    // What the device says, and what the player chose.
    public string? LanguageCodeISO;
    public string? LanguageTagIETF;
    public string? RegionCodeISO;
    public string? LocalizationLanguageCode;
    public string? LocalizationLanguageName;

    /// <summary>Where the player's midnight is.</summary>
    public QelTimespan UTCOffset;

    public int UTCOffsetSimulationVersion;

    public string CompanyName = "";
    public CompanyLogoData CompanyLogo;
    public CompanyLogoPartsSetData CompanyLogoOwnedParts;
    public DynamicScoreData CompanyValue;
    public bool HasGeneratedCompanyName;
    public bool OldPlayerCustomNameCreated;
    public bool OldPlayerCustomNameSeen;
    public string TEMP_GeneratedCompanyName;

    public Parameters.HQLevelInfo HQLevelInfo;
    public Parameters.GarageLevelInfo GarageLevelInfo;
    public int InventoryLevel;

    /// <summary>What came together while nobody was there to see it, and waits to be collected.</summary>
    public int OfflineCoinsGained;

    public int OfflineFuelGained;
    public int OfflineNotesGained;

    public Timestamp FuelGenerationLast;
    public Timestamp FuelGenerationGoldLast;
    public Timestamp FuelGenerationSilverLast;

    public AllianceData? Alliance;
    public PlayerEventsData Events;
    public Messages Messages = new();
    public InviteData Invite;

    /// <summary>The player's row among those of the friends, the best company first.</summary>
    public List<LeaderboardScoreData> FriendsAndI;

    public List<string> LastSentGiftRecipients;
    public Timestamp LastSentGiftStamp;

    public List<Booster.Proxy> Boosters = [];
    public List<SubBooster.Proxy> SubBoosters = [];
    public List<IAPSubscriptionData> Subscriptions;
    public Offers Offers = new();
    public List<PlayerPurchase> Purchases = [];
    public Timestamp BundleLastShown;

    /// <summary>By bundle: until when it is not offered again.</summary>
    public Dictionary<string, Timestamp> IAPBundleCooldowns;

    public Dictionary<Parameters.DeveloperGift, bool> DeveloperGiftsClaimed;
    public bool HasReceivedFirstSpenderBonusReward;
    public List<int> OfferwallCompletions;
    public UIReminders UIReminders;

    /// <summary>The player has answered whether advertisements may be targeted.</summary>
    public bool AdTargetingAnswered;

    public bool ShowTargetedAds;
    public int RewardedAdCompletedCounter;
    public decimal RewardedAdRevenueEUR;
    public bool NotificationsEnabled;
    public int AppReviewPromptedCount;
    public bool AppReviewPromptedRateSelected;

    public void MergeMessages(Messages messages) => Messages.AddRangeUnique(messages);

    /// <summary>The company of a friend, or words that stand for it in the player's own language.</summary>
    public string GetFriendCompanyName(string playerID)
    {
        var name = FriendsAndI.Find(friend => friend.PlayerID == playerID)?.CompanyName;
        return string.IsNullOrEmpty(name) ? Texts.Translate("General/INVITE_MESSAGE_DEFAULT_SENDER", LocalizationLanguageName) : name;
    }

    public string Describe() =>
        $"{ID} {Coins} coins {Events.Tickets} event tickets {Fuel} fuel {Notes} notes {Score} score {DriverCountWithExtras} drivers level {LevelInfo.Level} with {Experience} XP";

    public override string ToString() => $"Player ID {ID}";

    public void LogNoTrace(params object?[] values) => Logger.LogNoTrace(SideName, values);
    public void LogError(params object?[] values) => Logger.LogError(SideName, values);

    private string SideName => IsClient ? "client" : "server";
}
