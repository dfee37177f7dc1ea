/*
 * Builds the HUD's parts in code: Create makes the root, lets the Add methods fill the fields of a
 * new handler corner by corner, and attaches the handler at the end. Each movable piece becomes a
 * HUDDisplayInfo through CreatePart, which records where it stands and where it goes when hidden.
 * The order of the Add calls matters, because AddChatAndFeedback uses the DynamicHUD that
 * AddRightColumn makes. The previews at the end show the HUD with sample companies.
 */
using Client.Boosters;
using Client.Chat;
using Client.Contracts;
using Client.Hud.Counters;
using Client.Hud.Icons;
using Client.Hud.Offers;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Inventories;
using Client.Rewards.Flights;
using Client.Samples;
using Client.Tutorial;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Players;
using HideMovement = Client.Hud.HUDDisplayInfo.HideMovement;

namespace Client.Hud;

public sealed partial class ResourceUIHandler
{
    private const float Margin = 24, SmallKey = 64, LargeKey = 80, TallKeyWidth = 144, TallKeyHeight = 86, TallKeyStep = TallKeyWidth + 14;
    /// <summary>
    /// 64 + 16 = 80. CloseGaps moves the keys behind a hidden one by this much, so the heights
    /// written as numbers in AddRightColumn (100, 180, 260) have to keep the same distance.
    /// </summary>
    private const float SmallKeyStep = SmallKey + 16;
    private const float SlotWidth = 224, CoinsWidth = 216, TopHeight = 92;
    private const int ShopLevel = 2, BuildLevel = 1, LeaderboardLevel = 5;

    [Screen(ScreenOrder.Hud)]
    public static ResourceUIHandler Create(Spot parent)
    {
        var root = Part.Box(parent, "hud").Filling();
        var hud = new ResourceUIHandler();
        hud.AddPlayerInfo(root);
        hud.AddCounters(root);
        hud.AddActivities(root);
        hud.AddRightColumn(root);
        hud.AddChatAndFeedback(root);
        hud.AddPlaces(root);
        // These start absent. Supplies caches its array on first reading, so it may only be read
        // once AddCounters has set its three parts; earlier, it would keep nulls.
        foreach (var unasked in (HUDDisplayInfo[])[hud.ResourcesTokens, hud.TutorialFastForward, .. hud.Supplies]) unasked.SetPresent(false);
        return root.Object.Add(hud);
    }

    /// <summary>A part that stands where it was put, and leaves by the nearest edge.</summary>
    private static HUDDisplayInfo CreatePart(UiRect place, HideMovement movement, float way)
    {
        // Taken from the place as it lies now, so it has to be positioned before. With Up and a
        // way of 140 the hidden position is 140 above the shown one. The alternative and compact
        // positions start out equal to the shown one.
        var shown = place.AnchoredPosition;
        var direction = movement switch
        {
            HideMovement.Left => -Vector2.Right,
            HideMovement.Right => Vector2.Right,
            HideMovement.Up => Vector2.Up,
            _ => -Vector2.Up,
        };
        return new()
        {
            HUDElement = place,
            Group = place.Object.Add<UiGroup>(),
            Movement = movement,
            ShownPosition = shown,
            AlternativePosition = shown,
            CompactPosition = shown,
            HiddenPosition = shown + direction * way,
        };
    }

    /// <summary>One that is a key, in a place of its own.</summary>
    private static HUDDisplayInfo CreatePart(HUDButton key, HideMovement movement, float way = 130)
    {
        // Moves the key's parent, the place, and not the key that fills it, so the key needs a
        // parent. The default way of 130 clears the edge: a large key reaches 24 + 80 = 104 in
        // from it. The lock is looked up here once, so Locking has to come first.
        var part = CreatePart(key.Get<UiRect>()!.Parent!, movement, way);
        (part.CustomButton, part.RestrictedElement) = (key, key.Get<UILevelRestrictedElement>());
        return part;
    }

    /// <summary>
    /// Returns the key it was given, so it can wrap a creation; the name goes into a
    /// TutorialEntityComponent on the key's object.
    /// </summary>
    private static T Guided<T>(T key, string name) where T : Component
    {
        key.Object.Add(new TutorialEntityComponent { Key = name });
        return key;
    }

    /// <summary>
    /// Shared by the shop key and the plus keys that open shop pages, so that ShopLevel rules them
    /// together. The lock still needs Init and Refresh, which is why its callers keep it.
    /// </summary>
    private static UIBuildHUDElement LockLikeShop(CustomButton key) =>
        new UIBuildHUDElement { BuildButtonUnlockLevel = ShopLevel }.Locking(key);

    /// <summary>
    /// Counts places from the right edge in steps of 144 + 14 = 158: 0 starts at 24, 1 at 182 and 4
    /// at 24 + 4 * 158 = 656.
    /// </summary>
    private static HUDIcon CreateTallKey(Spot parent, int fromRight, HUDIconButtons type, Tone tone, Term name, Action action)
    {
        var place = Part.Box(parent, "place").At(Alignment.LowerRight, Margin + fromRight * TallKeyStep, 20, TallKeyWidth, TallKeyHeight);
        return HUDIcon.Create(Key.CreateTall(place, tone, name, "").Filling(), action, type);
    }

    private static HUDIcon CreateSmallKey(UiRect place, string sign, Tone tone, Term name, Action action) =>
        HUDIcon.Create(Key.CreateSquare(place, tone, sign).Filling().WithName(name), action);

    private static UiRect CreatePlace(Spot root, Alignment corner, float x, float y, float size) =>
        Part.Box(root, "place").At(corner, x, y, size, size);

    private void AddPlayerInfo(Spot root)
    {
        var place = Part.Box(root, "player").At(Alignment.UpperLeft, 0, 0, 360, 124);
        var plate = Part.Panel(place, "plate/label").At(Alignment.UpperLeft, 62, 20, 290, 72).Named("company");
        // The way of 140 is longer than the place is high, 124, so the whole plate leaves the
        // screen.
        PlayerInfo = CreatePart(place, HideMovement.Up, 140);
        PlayerInfo.Button = plate.Clickable(ShowNameCreator, growth: 0);
        plate.WithTooltip(new DropDownTextProvider { Terms = [Term.Of("Leaderboards/SCORE_PARAM_0", DynamicScoreData.LevelToStartCountingAssetValue + 1)] }, UIPivot.Bottom);

        PlayerName = TextStyle.Counter.Write(plate).Across(Edge.Top, 4, 34, 58, 16).ForPlayerText();
        (PlayerName.FontSize, PlayerName.Overflow) = (21, Overflow.Ellipsis);
        // The shield starts at 8 and is 112 wide, so it covers the plate up to 120. The plate
        // itself starts at 62, which is why the bar begins at 58 on it.
        PlayerLevelProgressImage = Bar.Create(plate, Tone.Green).At(Alignment.LowerLeft, 58, 13, 116, 18);
        ExperienceParticles = Sparks.Create(PlayerLevelProgressImage);
        Part.Picture(plate, "solid/Trophy/gold").At(Alignment.LowerLeft, 180, 9, 26, 26);
        var score = TextStyle.SmallCounter.Write(plate).At(Alignment.LowerLeft, 208, 9, 74, 26);
        Score = new UIResourceTextLong { StartFactor = 5, DoPunch = false }.Writing(score);

        var shield = LevelMark.Shield(place, 112).At(Alignment.UpperLeft, 8, 4);
        PlayerLevelShield.Create(shield).WithTooltip(new PlayerInfoTextProvider(), UIPivot.Bottom);
        shield.Object.Add(new FlightTarget { Part = HudTarget.Level });
        Level = new UIResourceTextInt().Writing(shield.Number);
        PlayerBoostHolder = PlayerBoostHolder.Create(place).At(Alignment.UpperLeft, 123, 86);
    }

    /// <summary>
    /// Gives out four slots from left to right. Tokens share slot 3 with the drivers, and the
    /// alliance's supplies share slots 1 to 3 with notes, fuel and drivers, so they would cover
    /// each other if Create didn't set tokens and supplies absent at first.
    /// </summary>
    private void AddCounters(Spot root)
    {
        // Has to exist before the first AddCounter, which puts its place into it. SlideRightSide
        // moves it as a whole. Its width is 4 * 224 + 2 * 24 = 944.
        ResourcesMoveParent = Part.Box(root, "counters").At(Alignment.UpperRight, 0, 0, 4 * SlotWidth + 2 * Margin, TopHeight);

        (ResourcesCoins, var coins) = AddCounter(0, ResourceTypes.SoftCurrency, HudTarget.Coins, ShowSCTab);
        // Coins are written in full up to eight digits.
        coins.Get<UiRect>()!.SetSize(Axis.Horizontal, CoinsWidth);
        (SoftCurrency, CoinsWarning) = (new UIResourceTextLong().Writing(coins.resourceText), coins.Warning);

        (ResourcesNotes, var notes) = AddCounter(1, ResourceTypes.HardCurrency, HudTarget.Notes, ShowHCTab);
        (HardCurrency, NotesWarning) = (new UIResourceTextInt().Writing(notes.resourceText), notes.Warning);

        (ResourcesFuel, var fuel) = AddCounter(2, ResourceTypes.Fuel, HudTarget.Fuel, ShowFuelTab);
        (Fuel, FuelWarning) = (new UIResourceTextCustom().Writing(fuel.resourceText), fuel.Warning);
        (PlayerFuelSlider, FuelInfiniteText) = (fuel.slider!, fuel.infinityText!);

        (ResourcesDrivers, var drivers) = AddCounter(3, ResourceTypes.Driver, HudTarget.Drivers, PromptExtraDriversPurchase);
        (Drivers, DriversWarning) = (new UIResourceTextCustom().Writing(drivers.resourceText), drivers.Warning);
        PlayerVehiclesSlider = drivers.slider!;

        (ResourcesTokens, var tokens) = AddCounter(3, ResourceTypes.Tokens, HudTarget.Tokens, ShowTokenTab);
        (Tokens, TokensWarning, PlayerTokensSlider) = (new UIResourceTextCustom().Writing(tokens.resourceText), tokens.Warning, tokens.slider!);

        // Coins, notes and fuel lead to shop pages and are locked like the shop. Drivers open a
        // prompt and the token page asks for no lock, so they are left out. Init and Refresh reach
        // these locks through the array.
        CounterLocks = [.. new[] { coins, notes, fuel }.Select(static counter => LockLikeShop(counter.plusButton!))];

        (AllianceNotebooks, Notebooks, NotebooksWarning) = AddSupply(1, ResourceTypes.NotebooksAlliance);
        (AlliancePhones, Phones, PhonesWarning) = AddSupply(2, ResourceTypes.PhonesAlliance);
        (AllianceLaptops, Laptops, LaptopsWarning) = AddSupply(3, ResourceTypes.LaptopsAlliance);
    }

    private (HUDDisplayInfo, ResourceUIElement) AddCounter(int slot, ResourceTypes type, HudTarget? target, Action? getMore)
    {
        // Measured from the parent's middle: slot 0 lies at -336, 1 at -112, 2 at 112 and 3 at
        // 336. The last one ends at 336 + 112 = 448, which leaves the margin of 24 in the half
        // width of 472.
        var place = Part.Box(ResourcesMoveParent, $"{type}").At(Alignment.MiddleCenter, (slot - 1.5f) * SlotWidth, 0, SlotWidth, TopHeight);
        var counter = ResourceUIElement.Create(place, type, getMore).At(Alignment.MiddleRight);
        if (target is not null) counter.icon.Object.Add(new FlightTarget { Part = target.Value });
        var part = CreatePart(place, HideMovement.Up, TopHeight);
        part.CustomButton = counter.plusButton;
        return (part, counter);
    }

    private (HUDDisplayInfo, UIResourceTextInt, UIResourceLimitWarning) AddSupply(int slot, ResourceTypes type)
    {
        var (part, counter) = AddCounter(slot, type, target: null, getMore: null);
        return (part, new UIResourceTextInt().Writing(counter.resourceText), counter.Warning);
    }

    private void AddActivities(Spot root)
    {
        ContractIcon = Guided(ContractsHUDIcon.Create(CreatePlace(root, Alignment.UpperLeft, Margin, 150, LargeKey)), "JobHUD");
        GoalsAndContracts = CreatePart(ContractIcon, HideMovement.Left, 450);
        EventIcon = Guided(EventHUDIcon.Create(CreatePlace(root, Alignment.UpperLeft, Margin, 262, LargeKey)), "EventHUD");
        Events = CreatePart(EventIcon, HideMovement.Left);
        AllianceIcon = Guided(AllianceHUDIcon.Create(CreatePlace(root, Alignment.UpperLeft, Margin, 374, LargeKey)), "AllianceHUD");
        Alliances = CreatePart(AllianceIcon, HideMovement.Left);

        TutorialFastForward = CreatePart(CreatePlace(root, Alignment.UpperLeft, Margin, 540, SmallKey), HideMovement.Left, 130);
        FastForwardButton.Create(TutorialFastForward.HUDElement);
    }

    private void AddRightColumn(Spot root)
    {
        UiRect Place(Spot holder, float y) => CreatePlace(holder, Alignment.UpperRight, Margin, y, SmallKey);

        // Fills the root, so offsets inside it equal offsets in the root. CloseGaps raises it by
        // 80 when the level hides the leaderboard key, and the gift at 260 then takes that key's
        // place at 180.
        BelowLeaderboard = Part.Box(root, "below leaderboard").Filling();

        var settings = CreateSmallKey(Place(root, 100), "Cog", Tone.Grey, "Hud/SETTINGS", ShowSettingsDialog).Named("SettingsKey");
        Settings = CreatePart(settings, HideMovement.Right);

        var boards = CreateSmallKey(Place(root, 180), "Podium", Tone.Gold, "UI/SETTINGS_LEADERBOARDS_TEXT", OpenLeaderboards);
        LeaderboardsHUDElement = new UILeaderboardsHUDElement { UnlockLevel = LeaderboardLevel }.Locking(boards, doHide: true);
        Leaderboard = CreatePart(boards, HideMovement.Right);

        // The element must exist before its icon, since the icon calls its OnTap; it is given the
        // icon afterwards.
        var gifts = DailyRewardsHUDElement = new();
        gifts.Icon = CreateSmallKey(Place(BelowLeaderboard, 260), "Gift", Tone.Pink, "General/DAILY_REWARDS_TEXT", gifts.OnTap);
        DailyRewards = CreatePart(gifts.Locking(gifts.Icon).Icon, HideMovement.Right);

        // The videos are a tab of the daily rewards.
        DailyAds = CreatePart(Place(BelowLeaderboard, 340), HideMovement.Right, 130);

        var offers = Place(BelowLeaderboard, 364);
        DynamicHUD = UIDynamicItemHUDManager.Create(offers);
        OffersAndNotifications = CreatePart(offers, HideMovement.Right, 130);
    }

    private void AddChatAndFeedback(Spot root)
    {
        var chat = CreatePlace(root, Alignment.LowerLeft, Margin, 20, SmallKey);
        ChatIcon = Guided(CreateSmallKey(chat, "Forum", Tone.Teal, "General/CHAT_TEXT", ShowChatPanel), "ChatHUD");
        ChatHUDElement = new UIChatHUDElement().Locking(ChatIcon, doHide: true);
        Chat = CreatePart(ChatIcon, HideMovement.Down);

        // Moves left by 80 when the level hides the chat key, which brings the feedback key from
        // 104 to 24, where the chat key stood.
        BesideChat = Part.Box(root, "beside chat").Filling();
        var place = CreatePlace(BesideChat, Alignment.LowerLeft, Margin + SmallKeyStep, 20, SmallKey);
        var feedback = CreateSmallKey(place, "ThumbsUpDown", Tone.Purple, "General/SURVEY_TITLE", DynamicHUD.OnFeedbackElementTapped);
        DynamicHUD.FeedbackElement = feedback.Object.Add<UIFeedbackRequestElement>();
        Feedback = CreatePart(feedback, HideMovement.Down);
    }

    private void AddPlaces(Spot root)
    {
        InventoryHUDElement = new();
        InventoryIcon = CreateTallKey(root, 4, HUDIconButtons.Inventory, Tone.Teal, "General/INVENTORY_TITLE", InventoryHUDElement.OnTap);
        InventoryHUDElement.Locking(InventoryIcon);
        // When OnDeactive is raised the key goes away through its own active state, apart from the
        // HUD flags.
        InventoryIcon.Object.Add<ABTestingInventory>().OnDeactive.Bind(() => InventoryIcon.Key.SetActive(false));
        ShopIcon = CreateTallKey(root, 3, HUDIconButtons.Shop, Tone.Orange, "Hud/SHOP", ShowShopPanel);
        ShopHUDElement = LockLikeShop(ShopIcon);
        BuildIcon = Guided(CreateTallKey(root, 2, HUDIconButtons.Build, Tone.Green, "Hud/BUILD", ShowBuildPanel), "BuildButton");
        BuildHUDElement = new UIBuildHUDElement { BuildButtonUnlockLevel = BuildLevel }.Locking(BuildIcon);

        // Lies in the root's corner without an offset, so CreateTallKey counts its places the same
        // way here. It slides off together with the counters when a side panel comes, while the
        // shop and build keys stay in the root. Its width is 2 * 158 + 24 = 340.
        ManagersMoveParent = Part.Box(root, "managers").At(Alignment.LowerRight, 0, 0, 2 * TallKeyStep + Margin, TallKeyHeight + Margin);
        RoutesIcon = Guided(CreateTallKey(ManagersMoveParent, 1, HUDIconButtons.Routes, Tone.Purple, "Hud/ROUTES", ShowRoutes), "RoadManagerHUD");
        GarageIcon = CreateTallKey(ManagersMoveParent, 0, HUDIconButtons.Garage, Tone.Blue, "Hud/GARAGE", ShowGarage);
        RoutesIcon.WithTooltip(new RoutesElementTextProvider());
        GarageIcon.WithTooltip(new GarageElementTextProvider());

        (Inventory, Shop) = (CreatePart(InventoryIcon, HideMovement.Down), CreatePart(ShopIcon, HideMovement.Down));
        Build = CreatePart(BuildIcon, HideMovement.Down);
        (Routes, Garage) = (CreatePart(RoutesIcon, HideMovement.Down), CreatePart(GarageIcon, HideMovement.Down));
        InventoryIcon.Key.Sign.Object.Add(new FlightTarget { Part = HudTarget.Inventory });
        BuildIcon.Key.Sign.Object.Add(new FlightTarget { Part = HudTarget.Build });
        GarageIcon.Key.Sign.Object.Add(new FlightTarget { Part = HudTarget.Garage });
    }

    [Preview("hud")]
    private static void ShowGrown() => Sample.Screen<ResourceUIHandler>(level: 21).ContractIcon.TipElement.Show();

    [Preview("hud-boosted")]
    internal static void ShowBoosted()
    {
        // The company is filled before Sample.Screen is called, so that boosters, offer and
        // contract are there when the HUD appears.
        var company = Sample.Company(level: 21);
        Booster[] boosters = [new Booster.Drivers { Amount = 4 }, new Booster.Requests.Rewards(), new Booster.BoostAllRoads(), new Booster.Fuel()];
        foreach (var booster in boosters)
        {
            booster.Setup(QelTimespan.FromHours(2));
            company.Player!.Boosters.Add(new() { Booster = booster });
        }

        company.Player!.Experience = company.Player.LevelInfo.Experience / 2;
        company.Player.Offers.Start(Parameters.OfferType.DoublePurchaseValue);
        UIContractsView.AddSample(company, slot: 0, share: 0.5f);
        Sample.Screen<ResourceUIHandler>();
    }

    /// <summary>
    /// Level 1 meets BuildLevel but lies below ShopLevel and LeaderboardLevel, so this shows the
    /// HUD with locks.
    /// </summary>
    [Preview("hud-beginner")]
    private static void ShowBeginner() => Sample.Screen<ResourceUIHandler>(level: 1);
}
