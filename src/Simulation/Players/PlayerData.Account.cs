/*
 * Holds the player's identity, languages, region, sessions and settings, and moves them between
 * the live player and its saved form. The constructor of PlayerData runs ReadAccount before the
 * other readers, and WriteAccount copies the same values back into a record. Both go field by
 * field, so a new value that should survive saving needs a line in each.
 */
using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>The player himself, and what the device and the settings say.</summary>
public sealed partial class PlayerData
{
    public string ID = "";

    /// <summary>The account; none when the player is not signed in.</summary>
    public SignInWithAppleManager.User? UserApple;

    public string? FacebookID;

    /// <summary>The version of the game with which the player began.</summary>
    public int StartedSimulationVersion;

    public Timestamp StartedStamp;

    // The languages and the region that the device names, and the language that the player chose.
    public string? LanguageCodeISO;
    public string? LanguageTagIETF;
    public string? LocalizationLanguageCode;
    public string? LocalizationLanguageName;
    public string? RegionCodeISO;
    /// <summary>
    /// Null until the constructor has run ReadAccount. When a newer record takes over, KeepUnsaved
    /// puts the old player's object back in its place.
    /// </summary>
    public SessionManager.Data Sessions = null!;
    public int ProgressResetCounter;
    public bool Discord;

    /// <summary>Where the player's midnight is.</summary>
    public QelTimespan UTCOffset;

    public int UTCOffsetSimulationVersion;
    public bool CheatConsoleEnabled;
    public bool NotificationsEnabled;
    public int AppReviewPromptedCount;
    public bool AppReviewPromptedRateSelected;
    public UIReminders UIReminders = [];
    public Experiments.Player Experiments = null!;
    public string? FacebookFirstName;
    public bool UseFacebookImage;
    /// <summary>
    /// ReadAccount and WriteAccount leave this out, so KeepUnsaved has to carry it to the new
    /// player when a record takes over.
    /// </summary>
    public string? FirebaseToken;

    private void ReadAccount(Serialized data)
    {
        ID = data.ID ?? "";
        UserApple = data.UserApple;
        FacebookID = data.FacebookID;
        // CreatedWithVersion wins when it is above zero, otherwise StartedSBSVersion counts: with
        // 0 and 120 in the record, the result is 120.
        StartedSimulationVersion = data.CreatedWithVersion > 0 ? data.CreatedWithVersion : data.StartedSBSVersion;
        StartedStamp = data.StartedStamp;
        LanguageCodeISO = data.LanguageCodeISO;
        LanguageTagIETF = data.LanguageTagIETF;
        LocalizationLanguageCode = data.LocalizationLanguageCode;
        LocalizationLanguageName = data.LocalizationLanguageName;
        // An empty region counts as missing just as null does, and the country code then takes its
        // place.
        RegionCodeISO = string.IsNullOrEmpty(data.RegionCodeISO) ? data.CountryCodeISO : data.RegionCodeISO;
        // Without sessions in the record, they are built from the record as a whole, so the field
        // is filled either way.
        Sessions = data.Sessions ?? new(data);
        ProgressResetCounter = data.ProgressResetCounter;
        Discord = data.Discord;
        // GetLastMidnight and GetNextMidnight count with this offset. At two hours ahead, 23:30
        // UTC is already 01:30 of the next day, so the last midnight was at 22:00 UTC.
        UTCOffset = data.UTCOffset;
        UTCOffsetSimulationVersion = data.UTCOffsetSimulationVersion;
        NotificationsEnabled = data.NotificationsEnabled;
        AppReviewPromptedCount = data.AppReviewPromptedCount;
        AppReviewPromptedRateSelected = data.AppReviewPromptedRateSelected;
        UIReminders = data.UIReminders ?? [];
        CheatConsoleEnabled = data.CheatConsoleEnabled;
        Experiments = new(data.Experiments ?? new());
    }

    public sealed partial class Serialized
    {
        private void WriteAccount(PlayerData master)
        {
            ID = master.ID;
            UserApple = master.UserApple;
            FacebookID = master.FacebookID;
            // Both names get the value, because ReadAccount falls back on StartedSBSVersion.
            StartedSBSVersion = StartedSimulationVersion = master.StartedSimulationVersion;
            StartedStamp = master.StartedStamp;
            LanguageCodeISO = master.LanguageCodeISO;
            LanguageTagIETF = master.LanguageTagIETF;
            LocalizationLanguageCode = master.LocalizationLanguageCode;
            LocalizationLanguageName = master.LocalizationLanguageName;
            // With the region in both fields, ReadAccount arrives at the same value whichever of
            // them it takes.
            RegionCodeISO = CountryCodeISO = master.RegionCodeISO;
            // The record gets the live object itself, while the experiments below are built anew
            // for it.
            Sessions = master.Sessions;
            ProgressResetCounter = master.ProgressResetCounter;
            Discord = master.Discord;
            UTCOffset = master.UTCOffset;
            UTCOffsetSimulationVersion = master.UTCOffsetSimulationVersion;
            NotificationsEnabled = master.NotificationsEnabled;
            AppReviewPromptedCount = master.AppReviewPromptedCount;
            AppReviewPromptedRateSelected = master.AppReviewPromptedRateSelected;
            UIReminders = master.UIReminders;
            CheatConsoleEnabled = master.CheatConsoleEnabled;
            Experiments = new(master.Experiments);
        }
    }
}
