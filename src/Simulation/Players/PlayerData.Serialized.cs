/*
 * Holds a player's whole record in the flat form that Json.NET reads and writes. Saving goes
 * through the constructor that takes the living player: it stamps the version and lets one Write
 * method after another fill its own group of members. Loading goes through the empty constructor,
 * after which members missing from the text keep their initial values. Member names are therefore
 * the saved format: after a renaming, the old value lands in Others and the new member stays at
 * its default.
 */
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Friends;
using Simulation.Leaderboards;
using Simulation.LiveEvents;
using Simulation.Protocol;

namespace Simulation.Players;

public sealed partial class PlayerData
{
    /// <summary>The record as it is saved and sent. Some members only serve to read records of earlier versions.</summary>
    public sealed partial class Serialized
    {
        public bool AdConsentAnswered;
        public int AdsWatchedCounter;
        public int AppReviewPromptedCount;
        public bool AppReviewPromptedRateSelected;

        /// <summary>Earlier name of <see cref="Notes"/>; only read.</summary>
        public int Cash;

        public bool CheatConsoleEnabled;
        public long Coins;
        /// <summary>
        /// Null in this and the other nullable members means that the record didn't have them, so
        /// whoever reads them has to put something in their place, as ReadShopping does with empty
        /// lists.
        /// </summary>
        public CompanyLogoData.Serialized? CompanyLogo;
        public CompanyLogoPartsSetData.Serialized? CompanyLogoOwnedParts;
        public string? CompanyName;

        /// <summary>The same as <see cref="DynamicScore"/>; only written.</summary>
        public DynamicScoreData.Serialized? CompanyValue;

        /// <summary>Earlier name of <see cref="RegionCodeISO"/>.</summary>
        public string? CountryCodeISO;

        /// <summary>Earlier name of <see cref="StartedSimulationVersion"/>; only read.</summary>
        public int CreatedWithVersion;

        public bool Discord;
        /// <summary>
        /// The player's own drivers only. Those of boosters and subscriptions are added whenever
        /// the count is asked for, so saving them here would count them twice.
        /// </summary>
        public int DriverCount;
        public DynamicScoreData.Serialized? DynamicScore;
        public PlayerEventsData.Serialized? Events;

        /// <summary>Obsolete.</summary>
        public int Experience;

        /// <summary>
        /// Counted from the start of the current level, because LevelUp subtracts what the finished
        /// level cost: 130 on a level of 100 is saved as 30 on the next.
        /// </summary>
        public int ExperienceOnLevel;
        public Experiments.Player.Serialized? Experiments;
        public string? FacebookID;
        public List<LeaderboardScoreData>? Friends;
        public int Fuel;
        public Timestamp FuelGenerationGoldLast;
        public Timestamp FuelGenerationLast;
        public Timestamp FuelGenerationSilverLast;
        /// <summary>
        /// Starts at 0, while HQLevel and Level start at 1; ReadLevels looks up each of them as it
        /// stands here.
        /// </summary>
        public int GarageLevel;
        public bool HasGeneratedCompanyName;
        public int HQLevel = 1;
        public string? ID;
        public InviteData? Invite;
        public string? LanguageCodeISO;
        public string? LanguageTagIETF;

        /// <summary>With the following ones, earlier form of <see cref="Sessions"/>; only read.</summary>
        public Timestamp LastSeen;

        public List<string>? LastSentGiftRecipients;
        public Timestamp LastSentGiftStamp;
        public Timestamp LastSessionEnd;
        public Timestamp LastSessionStart;
        public string? LastUnlockedVehicleType;
        public string? LastUsedVehicleType;
        public int Level = 1;
        public string? LocalizationLanguageCode;
        public string? LocalizationLanguageName;
        public int MaxCashPlayerEverHad;
        public bool NegativeCoinsNotes;
        public int Notes;
        /// <summary>
        /// Stays on for records that don't have this member.
        /// </summary>
        public bool NotificationsEnabled = true;
        public int OfflineCoinsGained;
        public int OfflineFuelGained;
        public int OfflineNotesGained;
        public bool OldPlayerCustomNameCreated;
        public bool OldPlayerCustomNameSeen;
        public Dictionary<string, Timestamp>? ProductAdCooldowns;
        public int ProgressResetCounter;
        public string? RegionCodeISO;

        /// <summary>Obsolete.</summary>
        public float RelativeExperience;

        public decimal RewardedAdRevenueEUR;
        public int RoadLengthKm;
        /// <summary>
        /// Set on every save to the version that writes, whatever version the record was loaded
        /// from.
        /// </summary>
        public int SavedWithVersion;
        public long Score;
        public int SessionCounter;
        public SessionManager.Data? Sessions;
        public Dictionary<string, int>? ShipUnlocks;

        /// <summary>Earlier name of <see cref="StartedSimulationVersion"/>.</summary>
        public int StartedSBSVersion;

        public int StartedSimulationVersion;
        public Timestamp StartedStamp;

        public string? TEMP_GeneratedCompanyName;
        public int TemporaryFuelCapacity;
        public Dictionary<PlayerToken.TokenType, int>? Tokens;
        public UIReminders? UIReminders;
        /// <summary>
        /// Here and in the members below, -1 tells a record without the value from one that holds
        /// 0.
        /// </summary>
        public int UnlockedBusStopBuildingLimitLevel = -1;
        public int UnlockedBusStopLevel = -1;
        public int UnlockedGasStationBuildingLimitLevel = -1;
        public int UnlockedGasStationLevel = -1;
        public int UnlockedRoadLevel = -1;
        /// <summary>
        /// Unlike its neighbours this one has no initial value, so a missing member reads as 0.
        /// </summary>
        public int UnlockedSeaportLevel;
        public Dictionary<Parameters.WarehouseCategory, int>? UnlockedWarehouseBuildingLimitLevels;
        public Dictionary<Parameters.WarehouseCategory, int>? UnlockedWarehouseLevels;
        public SignInWithAppleManager.User? UserApple;
        public bool UseTargetedAds;
        public QelTimespan UTCOffset;
        public int UTCOffsetSimulationVersion;
        public Dictionary<string, int>? VehicleUnlocks;

        /// <summary>Members that nothing reads yet. They are written back as they came.</summary>
        [JsonExtensionData] public Dictionary<string, JToken> Others = [];

        /// <summary>
        /// Json.NET needs this one. Without it, it would turn to the other constructor and pass it
        /// no player.
        /// </summary>
        public Serialized() { }

        /// <summary>Shares lists and maps with the living record: write it out at once and don't keep it.</summary>
        public Serialized(PlayerData master)
        {
            // Has to be matched by EndSample, so don't return between the two.
            RunTimeTracker.BeginSample("PlayerData.Serialized(PlayedData)");
            SavedWithVersion = SimulatorProtocol.SimulationVersion;
            WriteAccount(master);
            WriteAds(master);
            WriteCompany(master);
            WriteUnlocks(master);
            WriteLevels(master);
            WriteBalances(master);
            WriteBoosters(master);
            WriteInventory(master);
            WriteShopping(master);
            WriteDailyRewards(master);
            WriteFriends(master);
            WriteGoals(master);
            // Copied into a form of its own, unlike Others below, which is the player's own map.
            Events = new(master.Events);
            // Without this, members unknown to this version would be lost with the next save. Once
            // a member of that name is declared, its value goes there instead.
            Others = master._others;
            RunTimeTracker.EndSample();
        }

        /// <summary>
        /// For records that only know Cash: Cash 120 without Notes gives 120, while Notes 30 beside
        /// Cash 120 gives 30. Kept out of the text, as it is derived and would otherwise be written
        /// as a member.
        /// </summary>
        [JsonIgnore] public int CurrentNotes => Notes == 0 ? Cash : Notes;

        /// <summary>
        /// The invariant culture keeps the text the same on every machine. Works on a half-filled
        /// record too: without Events the tickets show as 0. The relative experience is the
        /// obsolete member as the record holds it, not worked out from ExperienceOnLevel.
        /// </summary>
        public string Describe() => string.Create(
            CultureInfo.InvariantCulture,
            $"player {ID} ID, {Coins} coins, {Events?.Tickets ?? 0} event tickets, {Fuel} fuel, {CurrentNotes} notes, {Score} score, {DriverCount} drivers, " +
            $"level {Level} with {RelativeExperience:P0} of current level exp (old), {ExperienceOnLevel} experience (new)");
    }
}
