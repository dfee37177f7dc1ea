/*
 * Builds the console's object and lays out its pages of keys, sliders and fields. Create makes the
 * root with its canvas and frame, then lets the console add its pages, and each Fill method writes
 * one page and binds its controls to the cheats. Along the way the methods store the captions,
 * fields and sliders that the cheats later read or rewrite, so a cheat that uses one relies on its
 * page being filled. The previews at the end open the console in a sample scene and turn it to one
 * tab.
 */
using Client.Diagnostics;
using Client.Hud;
using Client.Samples;
using Client.Sounds;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Cheats;

public sealed partial class CheatConsole
{
    /// <summary>
    /// Set when FillInventory builds its page; the three timer keys on that page are what use it.
    /// </summary>
    [Authored] private DEBUG_SubscriptionRewardTimer _timer = null!;

    [Template(TemplateName)]
    private static SceneObject Create()
    {
        var root = Part.Root(TemplateName).Object;
        root.Add<HitReceiver>();
        // One above the celebrations, so the console is drawn over them.
        root.Add(new UiCanvas { Order = Canvases.OrderOf(ScreenOrder.Celebrations) + 1 });
        root.Add<PauseTester>();

        var frame = Frame.Dock(root, "Cheats/TITLE", "Wrench", width: 760);
        // The component sits on the root, while Console points to the docked frame beneath it. It
        // is created before the keys because Close and OpenConsole are bound to this very
        // instance.
        var console = root.Add(new CheatConsole { Console = frame.Object });
        console.GameUIState = new() { VisibleUI = HUDFlags.TopPanel | HUDFlags.Activities, HUDPosition = HUDDisplayInfo.State.Shown };
        frame.CloseKey!.Calling(console.Close);
        Key.Create(frame.HeadExtra, Tone.Navy, "Cheats/CONSOLE").Sized(170, 48).Calling(console.OpenConsole);
        // Comes after the frame and the instance exist, since the pages are written into the
        // frame's content and their keys call the instance's methods.
        console.AddPages(frame.Content);
        return root;
    }

    private static void FillNone(CheatPage page) => CheatPage.Write(page.Content, TextStyle.Body, "Nothing here can be pressed by mistake.");

    /// <summary>
    /// Music and effects have separate keys for on and off that pass a fixed value, so a second
    /// press asks for the same state again instead of flipping it. The manager is looked up at each
    /// press, not when the page is built.
    /// </summary>
    private static void FillAudio(CheatPage page)
    {
        page.AddKeys(
            ("Music on", static () => AudioManager.Current?.ToggleMusic(true, isSystem: false)),
            ("Effects on", static () => AudioManager.Current?.ToggleSFX(true)),
            ("Coins sound", static () => AudioManager.Current?.PlayOneShot(UIAudioTypes.GainCoins)),
            ("Music off", static () => AudioManager.Current?.ToggleMusic(false, isSystem: false)),
            ("Effects off", static () => AudioManager.Current?.ToggleSFX(false)),
            ("Level-up sound", static () => AudioManager.Current?.PlayOneShot(UIAudioTypes.PlayerLevelUp)));
    }

    /// <summary>
    /// Makes a line with the heading on the left taking the free width and an image slot of 130 by
    /// 84 after it. The slot is returned empty, for the caller to keep and the dropdown handlers to
    /// fill.
    /// </summary>
    private static Image AddPreview(CheatPage page, string heading)
    {
        var line = page.AddLine().High(84);
        CheatPage.Write(line, TextStyle.Heading, heading).Stretching();
        return Part.Slot(line).Sized(130, 84);
    }

    private void FillGeneral(CheatPage page)
    {
        AddConnection(page);
        AddCamera(page);

        page.AddHeading("World");
        page.AddKeys(
            ("Clouds", ToggleCloudRendering), ("Terrain", ToggleTerrainRendering), ("Foliage", ToggleFoliageRendering),
            ("Cliffs", ToggleCliffRendering), ("Roads", ToggleRoadsRendering), ("Facilities", ToggleFacilitiesRendering),
            ("Towns", ToggleCityBuildingsRendering), ("Overdraw", ToggleOverdraw), ("New requests", GenerateNewCityRequests));

        page.AddHeading("Quality");
        // The keys come back in the order they are listed, and the line below picks captions by
        // index: 0 is MSAA, 1 is battery saving. A key put in front of them would make those
        // cheats rewrite the wrong captions.
        var keys = page.AddKeys(
            ("Toggle MSAA (1x)", ToggleMSAA), ("BatterySaving Off", ToggleBatterySaving), ("Instancing", ToggleInstancing),
            ("Quality up", IncreaseQuality), ("Quality down", DecreaseQuality), ("Automatic", ResetPerformanceAdjuster),
            ("Half resolution", Perf_HalfResolution), ("Full resolution", Perf_ReturnResolution), ("Unload unused", UnloadUnusedResources));
        (msaaButtonText, ToggleBatterySavingToggleText) = (keys[0].Caption, keys[1].Caption);
    }

    private void AddConnection(CheatPage page)
    {
        page.AddHeading("Connection");
        // Whole keys are kept here, not just captions, and again by index. Index 2, Save, is
        // passed over because no field needs it, so a change in the order must be carried into the
        // assignment below.
        var keys = page.AddKeys(
            ("Remote", ConnRemote), ("Local", ConnLocal), ("Save", AutoSave),
            ("Disable IPv4", DisableIPv4), ("Block network", ToggleBlockNetwork), ("No films", ToggleRewardedAdAvailability),
            ("Send log", SendScreenshotLog), ("Exception", TestSendException), ("Sign in", SignInWithApple));
        (connRemote, connLocal, disableIPv4, blockNetworkButton, RewardedAdsAvailabilityButton) = (keys[0], keys[1], keys[3], keys[4], keys[5]);
        // Both keys read the same field; the flag tells GetSandboxState whether the state comes
        // from the release side.
        getSandboxInputText = page.AddField("Player ID", ("Load state", () => GetSandboxState(false)), ("From release", () => GetSandboxState(true)));

        // The three numbers run from lowest through starting value to highest, and the caption
        // label comes back through the out parameter so that the handler can rewrite it.
        timeSlider = page.AddSlider("Speedometer", "Time scale: 1", (0, NormalPace, 8), out timescaleText);
        // With the range 0 to 8 this leaves nine positions, 0 standing for a stopped clock. It is
        // set before the handler is bound, so preparing the slider doesn't call ChangeTimescale
        // through this binding.
        timeSlider.WholeNumbers = true;
        timeSlider.ValueChanged.Bind(ChangeTimescale);
    }

    private void AddCamera(CheatPage page)
    {
        page.AddHeading("Camera and light");
        // Captions 0 and 3 are kept, for the extra zoom and the night. Their first texts must
        // agree with the starting values of _extraZoom and _night, because the cheats rewrite them
        // only when pressed.
        var keys = page.AddKeys(
            ("ExtraZoom toggle", ExtraZoomCamera), ("Centre view", CenterViewCamera), ("Camera flight", StartCameraAnimations), ("Night On", ToggleNight));
        (ExtraZoomToggleText, ToggleNightToggleText) = (keys[0].Caption, keys[3].Caption);
        zoomSensitivySlider = page.AddSlider("Magnify", "Zoom sensitivity", (1, 1, 5), out zoomSensitivyText);
        zoomSensitivySlider.ValueChanged.Bind(ChangeZoomSensitivy);
        // Hours of a day, beginning at noon.
        dayCycleSlider = page.AddSlider("WeatherNight", "Time of Day", (0, 12, 24), out dayCycleText);
        dayCycleSlider.ValueChanged.Bind(AdjustDayCycleTime);
    }

    private void FillLocalization(CheatPage page)
    {
        // The heading itself serves as the label, so ChangeLanguage writes the current language
        // over the word shown here.
        LanguageText = page.AddHeading("Language");
        // One key for each language that Texts lists. The Previous and Next keys below walk
        // LanguagesArray instead, which may hold names that have no key here.
        page.AddKeys([.. Texts.Languages.Select(language => (language.Name, (Action)(() => ChangeLanguage(language.Name))))]);

        // Kept in the field as well, because ChangeSelectorPosition moves the row's contents by
        // changing its alignment.
        var selector = LanguageScrollerLayoutGroup = Part.Row(page.Content, "selector", 8, Alignment.UpperCenter).High(100);
        CheatPage.AddKey(selector, "Previous").Calling(DecreaseSelector);
        currentLanguageText = TextStyle.Value.Write(selector, alignment: Alignment.MiddleCenter).Sized(180, 44);
        CheatPage.AddKey(selector, "Next").Calling(IncreaseSelector);
        var mover = Key.CreateSquare(selector, Tone.Blue, "ArrowUpBold").Sized(44, 44).Calling(ChangeSelectorPosition);
        AlignmentImageTransform = mover.Sign.Object;
        // Matches the UpperCenter alignment given to the row above. ChangeSelectorPosition looks
        // only at the alignment, so with another start the arrow would point the wrong way until
        // the first press.
        AlignmentImageTransform.LocalRotation = Quaternion.Euler(0, 0, 180);

        page.AddHeading("Texts");
        page.AddKeys(
            ("Normal", SetTextModeNormal), ("Keys", SetTextModeKeys), ("Text and keys", SetTextModeTextAndKeys),
            ("Read again", DownloadTranslations), ("Print names", PrintAllParametersTranslations), ("Open source", OpenTranslationSource));
        LastUpdateTranslationText = TextStyle.Body.WriteLines(page.Content);
    }

    private void FillInterface(CheatPage page)
    {
        page.AddHeading("Interface");
        // The first key's caption becomes hideHudText. ToggleHideUi overwrites it with the mode it
        // has just entered, so this text holds only until the first press.
        hideHudText = page.AddKeys(("HideAll Enabled", ToggleHideUi), ("Toggle UI", ToggleUI), ("Toggle overlay", ToggleOverlay))[0].Caption;

        page.AddHeading("HUD");
        page.AddKeys(
            ("Show all", HUD_ShowAll), ("Hide all", HUD_HideAll), ("Print info", HUD_PrintInfo),
            ("Enable counters", HUD_EnableElements), ("Disable counters", HUD_DisableElements), ("Update canvases", HUD_ForceUpdateCanvases),
            ("Update safe area", SafeArea_ForceUpdate));

        page.AddHeading("Prompts");
        page.AddKeys(
            ("Review", ShowReviewProcess), ("Quality dialog", ShowQualitySettings), ("Test notice", IOSNotificationAuthorizationAsk),
            ("Tracking status", IOSTrackingAuthorizationStatus), ("Tracking: system", IOSTrackingAuthorizationAskNative),
            ("Tracking: ours", IOSTrackingAuthorizationAskOurs3), ("Reset achievements", ResetAchievements));
    }

    private void FillSocial(CheatPage page)
    {
        page.AddHeading("Friends");
        // The field is kept so that SendInvitation can read who is named as the inviter at the
        // moment of the press.
        getSendInviteInputText = page.AddField("Invited by", ("Send invitation", SendInvitation));
        page.AddKeys(
            ("Add invite reward", AddInviteReward), ("Unclaim invite", ResetInviteRewardClaimed), ("Reset sent gifts", ResetSentGifts),
            ("Force project", ForceAllianceProjectID), ("Report myself", AddReportToPlayer));

        page.AddHeading("Developer gifts");
        // The position in Gifts is what the two cheats receive, so they depend on its order. Each
        // turn of the loop has its own i, and therefore each pair of keys keeps its own number.
        foreach (var (i, gift) in Gifts.Index())
            page.AddKeys(($"Claim {gift}", () => ClaimDeveloperGift(i)), ($"Remove {gift}", () => RemoveDeveloperGift(i)));
    }

    private void FillEconomy(CheatPage page)
    {
        page.AddHeading("Resources");
        page.AddKeys(
            ("Coins", CheatCoins), ("Notes", CheatNotes), ("Client notes", ClientNotes),
            ("Drop coins", DropCoins), ("Drop notes", DropNotes), ("Drop fuel", DropFuel),
            ("Tickets", CheatTickets), ("Tokens", CheatTokens), ("Reset offers", ResetOffers),
            ("Level up", PlayerLevelUp), ("10 levels", PlayerLevelUpX10), ("Clear ad cooldowns", ClearAdCooldowns));
        // One amount serves both keys, and the flag decides whether it is set as coins or as
        // notes.
        getResourcesInputText = page.AddField("Amount", ("Set coins", () => SetResources(coins: true)), ("Set notes", () => SetResources(coins: false)));

        AddVehiclesAndDecorations(page);
        AddContracts(page);

        page.AddHeading("Begin again with");
        // Each field gets its own preference key and a step that suits its size, from 1 for the
        // level to 100,000 for coins.
        PlayerCheatInputField.Create(page, "Level", PrefsLevelCheatKey, step: 1);
        PlayerCheatInputField.Create(page, "Coins", PrefsSCCheatKey, step: 100_000);
        PlayerCheatInputField.Create(page, "Fuel", PrefsFuelCheatKey, step: 10);
        PlayerCheatInputField.Create(page, "Notes", PrefsHCCheatKey, step: 100);
        // Red sets this key apart from the harmless ones.
        page.AddKeys(("Reset progress", ResetProgress))[0].Tone = Tone.Red;
    }

    private void AddVehiclesAndDecorations(CheatPage page)
    {
        // All three dropdowns are created before any handler is bound, so a handler that reads the
        // others finds them there. Choosing a vehicle goes to UpdateVehicleVariants, while the
        // variant and the level go straight to UpdateVehicleImage.
        EconomyVehicleImage = AddPreview(page, "Vehicles");
        (VehicleDropdown, VehicleVariantDropdown, VehicleLevelDropdown) = (page.AddDropdown(), page.AddDropdown(), page.AddDropdown());
        VehicleDropdown.ValueChanged.Bind(UpdateVehicleVariants);
        VehicleVariantDropdown.ValueChanged.Bind(UpdateVehicleImage);
        VehicleLevelDropdown.ValueChanged.Bind(UpdateVehicleImage);
        page.AddKeys(
            ("Add vehicle", AddVehicle), ("All vehicles", AddAllVehicles), ("All variants", AddAllVehicleVariants), ("Empty all tanks", LoseFuelOnAllVehicles));

        EconomyDecorationImage = AddPreview(page, "Decorations");
        DecorationDropDown = page.AddDropdown();
        // Decorations have no variants or levels here, so a single dropdown leads directly to the
        // picture.
        DecorationDropDown.ValueChanged.Bind(UpdateCosmeticBuildingImage);
        page.AddKeys(
            ("Add decoration", AddSingleCosmeticBuilding), ("Any decoration", AddCosmeticBuilding), ("All rewards", AddAllCosmeticBuildingsWithoutPurchasable));
    }

    private void AddContracts(CheatPage page)
    {
        page.AddHeading("Contracts");
        var line = page.AddLine();
        // Written without text and kept for the count to be filled in later. It starts from no
        // width and stretches, which leaves the key beside it its own room.
        ContractAvailableCount = CheatPage.Write(line, TextStyle.Tab).Wide(0).Stretching();
        CheatPage.AddKey(line, "Print contracts").Calling(PrintContractInfo);

        // Two lines filled side by side in one loop, so the keys for the same slot have the same
        // place in both.
        var (completing, failing) = (page.AddLine(), page.AddLine());
        // Slots count from 0 in the code and from 1 on the keys: slot 0 reads "Complete 1" and
        // calls CompleteContract(0). The loop variable is new on each turn, so each key keeps its
        // own slot.
        foreach (var slot in Enumerable.Range(0, Parameters.ContractSlotCount))
        {
            CheatPage.AddKey(completing, $"Complete {slot + 1}").Calling(() => CompleteContract(slot));
            CheatPage.AddKey(failing, $"Fail {slot + 1}").Calling(() => FailContract(slot));
        }
    }

    private void FillInventory(CheatPage page)
    {
        page.AddHeading("Timers");
        page.AddKeys(("Subscription", ShowSubscriptionTimer), ("Notes booster", ShowBoosterTimer), ("No timer", HideTimer));
        // Created after its keys because it is to stand below them. The keys read _timer only when
        // pressed, so the order does them no harm.
        _timer = DEBUG_SubscriptionRewardTimer.Create(page.Content);
        InventoryBox_Console.Create(page);
        InventoryList_Console.Create(page);
    }

    private void FillTutorial(CheatPage page)
    {
        // Only the first caption is kept, for ToggleTutorial to rewrite; the second key has no
        // state to show.
        TutorialToggleText = page.AddKeys(("Tutorial Enabled", ToggleTutorial), ("Enable buttons", TutorialActiveButtons))[0].Caption;

        page.AddHeading("Begin the company again at");
        // Both module keys read the same step field.
        TutorialStateID = page.AddField("Step", ("Module 1", TutorialInitModule1), ("Module 2", TutorialInitModule2));

        page.AddHeading("Start now");
        page.AddKeys(
            ("Jobs", TutorialInitMiniJob), ("Name creator", TutorialInitNameCreator),
            ("Big boy", TutorialInitBigBoy_IOS), ("Big boy, old", TutorialInitBigBoy_ANDROID));
        // Starting and resetting each have their own field, so a number typed for one isn't used
        // by the other.
        TutorialModuleText = page.AddField("Module", ("Start module", TutorialInit));
        TutorialModuleResetText = page.AddField("Module", ("Reset module", TutorialReset));
    }

    /// <summary>
    /// With no player or no active subscription the search gives null, and this null is what Setup
    /// receives.
    /// </summary>
    private void ShowSubscriptionTimer() => _timer.Setup(Player?.Subscriptions.Find(static subscription => subscription.IsActive));
    /// <summary>
    /// Null can come from a missing player or from a list without a notes booster; the second
    /// question mark covers the latter, as the booster is taken out of the proxy that was found.
    /// </summary>
    private void ShowBoosterTimer() => _timer.Setup(Player?.Boosters.Find(static proxy => proxy.Booster is Booster.Notes)?.Booster);
    private void HideTimer() => _timer.Setup();

    [Preview("cheats-general")] private static void ShowGeneral() => ShowSample(static panel => panel.ShowGeneralButton());
    [Preview("cheats-economy")] private static void ShowEconomy() => ShowSample(static panel => panel.ShowEconomyButton());
    [Preview("cheats-inventory")] private static void ShowInventory() => ShowSample(static panel => panel.ShowInventoryButton());

    /// <summary>
    /// Prepares the sample interface, loads and opens the console, then turns it to the wanted tab
    /// from a routine. _instance must be set by the time the routine is started on it.
    /// </summary>
    private static void ShowSample(Action<CheatConsole> showTab)
    {
        Sample.Interface();
        Load();
        ShowPanel();
        _instance!.StartRoutine(TurnToTab());

        IEnumerator<Wait?> TurnToTab()
        {
            // Puts the tab change off to the routine's next step instead of doing it in the same
            // go as the opening.
            yield return null;
            showTab(_instance!);
        }
    }
}
