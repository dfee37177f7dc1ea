using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Shopping;

namespace Simulation.Players;

public sealed partial class PlayerData
{
    public PlayerData(Serialized data, bool isClient, AllianceData? alliance = null)
    {
        IsClient = isClient;
        RunTimeTracker.BeginSample("PlayerData constructor");
        if (isClient) Client = this;

        ID = data.ID ?? "";
        UserApple = data.UserApple;
        FacebookID = data.FacebookID;
        StartedSimulationVersion = data.CreatedWithVersion > 0 ? data.CreatedWithVersion : data.StartedSBSVersion;
        StartedStamp = data.StartedStamp;
        LanguageCodeISO = data.LanguageCodeISO;
        LanguageTagIETF = data.LanguageTagIETF;
        LocalizationLanguageCode = data.LocalizationLanguageCode;
        LocalizationLanguageName = data.LocalizationLanguageName;
        RegionCodeISO = string.IsNullOrEmpty(data.RegionCodeISO) ? data.CountryCodeISO : data.RegionCodeISO;
        Sessions = data.Sessions ?? new(data);
        ProgressResetCounter = data.ProgressResetCounter;
        Discord = data.Discord;
        UTCOffset = data.UTCOffset;
        UTCOffsetSimulationVersion = data.UTCOffsetSimulationVersion;
        InventoryLevel = data.InventoryLevel;
        HasReceivedFirstSpenderBonusReward = data.HasReceivedFirstSpenderBonusReward;

        VehicleUnlocks = data.VehicleUnlocks ?? [];
        ShipUnlocks = data.ShipUnlocks ?? [];
        UnlockedSeaportLevel = data.UnlockedSeaportLevel;
        UnlockedGasStationLevel = data.UnlockedGasStationLevel;
        UnlockedRoadLevel = data.UnlockedRoadLevel;
        UnlockedBusStopLevel = data.UnlockedBusStopLevel;
        UnlockedWarehouseLevels = data.UnlockedWarehouseLevels ?? [];
        UnlockedBusStopBuildingLimitLevel = data.UnlockedBusStopBuildingLimitLevel;
        UnlockedGasStationBuildingLimitLevel = data.UnlockedGasStationBuildingLimitLevel;
        UnlockedWarehouseBuildingLimitLevels = data.UnlockedWarehouseBuildingLimitLevels ?? [];
        LastUnlockedVehicleType = data.LastUnlockedVehicleType;
        LastUsedVehicleType = data.LastUsedVehicleType;

        NotificationsEnabled = data.NotificationsEnabled;
        AppReviewPromptedCount = data.AppReviewPromptedCount;
        AppReviewPromptedRateSelected = data.AppReviewPromptedRateSelected;
        UIReminders = data.UIReminders ?? [];
        IAPBundleCooldowns = data.IAPBundleCooldowns ?? [];
        CheatConsoleEnabled = data.CheatConsoleEnabled;
        BundleLastShown = data.BundleLastShown;
        ProductAdCooldowns = data.ProductAdCooldowns ?? [];
        MaxNotesPlayerEverHad = data.MaxCashPlayerEverHad;
        DriverCount = data.DriverCount;
        _temporaryFuelCapacity = data.TemporaryFuelCapacity;
        FuelGenerationLast = data.FuelGenerationLast;
        FuelGenerationSilverLast = data.FuelGenerationSilverLast;
        FuelGenerationGoldLast = data.FuelGenerationGoldLast;
        OfflineNotesGained = data.OfflineNotesGained;
        OfflineCoinsGained = data.OfflineCoinsGained;
        OfflineFuelGained = data.OfflineFuelGained;
        OfferwallCompletions = data.OfferwallCompletions ?? [];
        AdTargetingAnswered = data.AdConsentAnswered;
        ShowTargetedAds = data.UseTargetedAds;
        RewardedAdCompletedCounter = data.AdsWatchedCounter;
        RewardedAdRevenueEUR = data.RewardedAdRevenueEUR;

        HasGeneratedCompanyName = data.HasGeneratedCompanyName;
        OldPlayerCustomNameSeen = data.OldPlayerCustomNameSeen;
        OldPlayerCustomNameCreated = data.OldPlayerCustomNameCreated;
        TEMP_GeneratedCompanyName = data.TEMP_GeneratedCompanyName ?? "";
        CompanyName = data.CompanyName ?? "";
        CompanyLogo = data.CompanyLogo is null ? CompanyLogoData.Default : new(data.CompanyLogo);
        CompanyLogoOwnedParts = data.CompanyLogoOwnedParts is null ? new() : new(data.CompanyLogoOwnedParts);

        // Balances and levels are taken over as they are: nothing was earned or reached just now.
        _levelInfo = FindLevel(Parameters.Current.PlayerLevelInfos, data.Level);
        HQLevelInfo = FindLevel(Parameters.Current.HQLevelInfos, data.HQLevel);
        GarageLevelInfo = FindLevel(Parameters.Current.GarageLevelInfos, data.GarageLevel);
        _coins = data.Coins;
        _fuel = data.Fuel;
        _notes = data.CurrentNotes;
        NegativeCoinsNotes = data.NegativeCoinsNotes;
        if (isClient && NegativeCoinsNotes) Presenters.Analytics.CheaterStatusChanged(true);
        _experience = data.ExperienceOnLevel;
        _score = data.Score;
        Tokens = data.Tokens ?? [];
        RoadLengthKm = data.RoadLengthKm;

        Subscriptions = data.Subscriptions?.ConvertAll(IAPSubscriptionData.Create) ?? [];
        Alliance = alliance;
        Invite = data.Invite ?? new();
        LastSentGiftStamp = data.LastSentGiftStamp;
        LastSentGiftRecipients = data.LastSentGiftRecipients ?? [];
        Events = new(this, data.Events);
        Experiments = new(data.Experiments ?? new());
        CompanyValue = DynamicScoreData.Create(data.DynamicScore);
        FriendsAndI = data.Friends ?? [];
        FriendsAndI.Sort();
        DeveloperGiftsClaimed = data.DeveloperGiftsClaimed ?? [];
        _others = data.Others;
        RunTimeTracker.EndSample();
    }

    /// <summary>What needs both the player and the world: the ends of subscriptions and boosters, fuel, the company's value.</summary>
    public void DeferredInitializationWithSandbox(SandboxData sandbox)
    {
        foreach (var subscription in Subscriptions) SubscriptionEndTimedEvent.Create(sandbox, subscription);
        if (FuelGenerationGoldTimedEvent.ShouldRun(this)) FuelGenerationGoldTimedEvent.Resume(sandbox);
        else if (FuelGenerationSilverTimedEvent.ShouldRun(this)) FuelGenerationSilverTimedEvent.Resume(sandbox);
        FuelGenerationTimedEvent.Resume(sandbox);
        foreach (var proxy in Boosters) proxy.Booster?.Resume(sandbox);
        CompanyValue.Start(sandbox);
        if (IsClient && Subscriptions.Count > 0) Presenters.Players.BenefitsChanged();
    }

    /// <summary>A record may come from a time when there were more levels.</summary>
    private static T FindLevel<T>(List<T> levels, int level) => levels[Math.Clamp(level, 1, levels.Count) - 1];
}
