namespace Client.Hud;

/// <summary>The parts of what stands around the map, and the sets of them that screens ask for.</summary>
[Flags]
public enum HUDFlags
{
    /// <summary>Forced on the screen, it means <see cref="All"/>.</summary>
    None = 0,

    Coins = 1 << 0,
    Notes = 1 << 1,
    Fuel = 1 << 2,
    Drivers = 1 << 3,
    PlayerInfo = 1 << 4,
    GoalsAndContracts = 1 << 5,
    Events = 1 << 6,
    Settings = 1 << 7,
    Social = 1 << 8,
    DailyRewards = 1 << 9,
    DynamicItems = 1 << 10,
    ShopItem = 1 << 11,
    BuildItem = 1 << 12,
    Garage = 1 << 13,
    Routes = 1 << 14,
    Inventory = 1 << 15,
    DailyAds = 1 << 16,
    Alliances = 1 << 17,
    Feedback = 1 << 18,
    Chat = 1 << 19,
    Tokens = 1 << 20,
    AllianceSupplies = 1 << 21,
    TutorialFastForward = 1 << 22,

    MainResources = Coins | Notes,
    Resources = MainResources | Fuel | Drivers,
    ResourcesWithTokens = MainResources | Fuel | Tokens,
    AllianceSuppliesWithNotes = AllianceSupplies | Notes,
    Activities = GoalsAndContracts | Events | Alliances,
    DailyRewardPanel = Settings | Social | DailyRewards | DailyAds,
    DailyAdsPanel = DailyRewardPanel,
    ShopBuildPanel = DynamicItems | ShopItem | BuildItem | Feedback | Chat,
    VehiclePanel = Garage | Routes,
    TopPanel = Resources | PlayerInfo,
    TopPanelWithTokens = ResourcesWithTokens | PlayerInfo,
    RightPanel = TopPanel | VehiclePanel,
    TutorialBasePanel = MainResources | PlayerInfo,
    HUDState = All & ~Resources & ~Inventory,

    /// <summary>Without tokens, supplies and fast-forward: those appear only when they are named.</summary>
    All = Tokens - 1,

    /// <summary>Forced on the screen, it hides everything.</summary>
    Nothing = -1,
}
