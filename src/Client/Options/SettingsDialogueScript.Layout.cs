/*
 * Builds the settings sheet: two tabs, a page for the game and one for the rest, a foot line, and
 * the credits and language lists beside it. The small helpers make cards, rows and keys, and the
 * page methods store the controls that the dialog later updates. Both pages start hidden and share
 * one box; ChangeView shows one of them. Texts and switch states come later, from Init.
 */
using Client.Diagnostics.Checks;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Sounds;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace Client.Options;

public sealed partial class SettingsDialogueScript
{
    /// <summary>
    /// Shared with UpdateSocialSprites, which builds the same signs again at each Init.
    /// </summary>
    private const string AchievementsSign = "Medal", LeaderboardsSign = "Podium";
    private const float RowHeight = 62, KeyHeight = 58;

    [Screen(ScreenOrder.Dialogs)]
    public static SettingsDialogueScript Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Hud/SETTINGS", "Cog", height: 800);
        var settings = frame.Dress(new SettingsDialogueScript { Tabs = frame.AddTabs(tabWidth: 220) });
        // The order of the tabs matters: ChangeView chooses 0 for the game page and 1 for the
        // other.
        settings.Tabs.Add("Options/TAB_GAME", "Truck", settings.ShowGameplayView);
        settings.Tabs.Add("Options/TAB_MORE", "DotsHorizontalCircle", settings.ShowMiscView);

        // Takes the height that the tabs and the foot leave; each page fills it.
        var pages = Part.Box(frame.Content, "pages").Stretching(1, 1);
        settings._gameplayView = settings.AddGamePage(CreatePage(pages));
        settings._miscView = settings.AddMorePage(CreatePage(pages));

        var foot = Part.Row(frame.Content, "foot", Frame.Gap).Padded(8, 0).High(24);
        settings.PlayerIDText = TextStyle.Caption.Write(foot).Stretching();
        settings.GameVersionText = TextStyle.Caption.Write(foot, alignment: Alignment.MiddleRight);

        // Both hang on the parent and not on this frame, so they are dialogs of their own, and
        // closing them calls back into the settings.
        settings.CreditsView = CreditsSubView.Create(parent, settings.HideCredits);
        settings.LanguageSelector = LanguageSelectorMenu.Create(parent, settings.HideLanguages);
        return settings;
    }

    internal static UIToggleSwitch AddSwitch(Spot card, string sign, Term name) => UIToggleSwitch.Create(AddRow(card, sign, name));

    /// <summary>
    /// Hidden from the start, so that the two pages, which fill the same box, don't lie over each
    /// other before ChangeView picks one.
    /// </summary>
    private static ColumnLayout CreatePage(Spot pages) => Part.Column(pages, "page", 14).StretchingChildren().Filling().Hidden();

    private static ColumnLayout AddCard(Spot page, Term heading)
    {
        var card = Part.Column(page, "card", 9).Padded(16, 14).StretchingChildren();
        Part.Ground(card, "plate/card");
        TextStyle.Heading.Write(card, heading).High(30);
        return card;
    }

    /// <summary>
    /// The value label is hidden because most rows end in a control instead; the sign-in row shows
    /// its label again once there is a name.
    /// </summary>
    private static FactRow AddRow(Spot card, string sign, Term? name)
    {
        var row = FactRow.Create(card, sign, name).High(RowHeight);
        row.Get<RowLayout>()!.Padded(18, 0);
        row.Value.Hidden();
        return row;
    }

    private static RowLayout AddKeyRow(Spot parent) => Part.Row(parent, "keys", 12).High(KeyHeight);

    /// <summary>
    /// With width 0 and stretching, the keys share the row's width among them.
    /// </summary>
    private static Key AddKey(Spot row, Tone tone, Term? text, string sign, Action clicked) =>
        Key.Create(row, tone, text, sign).Sized(0, KeyHeight).Stretching().Calling(clicked);

    /// <summary>
    /// Binds the row's name, slider and mute switch into one VolumeSetting. It gets its values only
    /// when UpdateVolumes calls its Init.
    /// </summary>
    private static VolumeSetting AddVolume(Spot card, VolumeSetting.VolumeTypes type, string sign, Term name)
    {
        var row = AddRow(card, sign, name);
        var slider = Bar.CreateSlider(row, Tone.Blue).Sized(400, 24);
        Part.Box(row, "gap").Wide(14);
        return row.Object.Add(new VolumeSetting { Type = type, Label = row.Name, VolumeSlider = slider, MuteToggle = Switch.Create(row).Toggle });
    }

    private SceneObject AddGamePage(ColumnLayout page)
    {
        var sound = AddCard(page, "Options/SOUND");
        MusicSetting = AddVolume(sound, VolumeSetting.VolumeTypes.Music, "Music", "Options/MUSIC");
        SFXSetting = AddVolume(sound, VolumeSetting.VolumeTypes.SFX, "VolumeHigh", "Options/EFFECTS");

        var map = AddCard(page, "Options/MAP");
        DayCycleSwitch = AddSwitch(map, "WeatherNight", "Options/DAY_AND_NIGHT");
        CargoSwitch = AddSwitch(map, "PackageVariantClosed", "Options/CARGO");
        NotificationsSwitch = AddSwitch(map, "Bell", "UI/SETTINGS_NOTIFICATIONS_TEXT");
        // These handlers also hear changes made by code, which is why UpdateCheckMarks raises
        // _ignoreTriggers while it sets the switches.
        DayCycleSwitch.OnValueChange.Bind(ToggleDayCycle);
        CargoSwitch.OnValueChange.Bind(ToggleCargoOverlay);
        NotificationsSwitch.OnValueChange.Bind(ToggleNotifications);

        var keys = AddKeyRow(page);
        // The caption is kept because UpdateLanguageRelatedElements puts an icon in front of the
        // text, which a plain term can't do.
        LanguageText = AddKey(keys, Tone.Blue, "UI/LANGUAGE_BUTTON_TEXT", "", ShowLanguages).Caption;
        companyInformationButton = AddKey(keys, Tone.Blue, "Options/COMPANY", "Pencil", ShowNameCreator).Button;
        // Kept as an object so that UpdateSocialSprites can hide the whole key.
        QuitButtonGo = AddKey(keys, Tone.Red, "Options/QUIT", "ExitToApp", ExitTapped).Object;
        return page.Object;
    }

    private SceneObject AddMorePage(ColumnLayout page)
    {
        AddAccountCard(page);

        var game = AddCard(page, "Options/ABOUT");
        var keys = AddKeyRow(game);
        AchievementsButtonIcon = AddKey(keys, Tone.Blue, "Services/ACHIEVEMENTS_TITLE", AchievementsSign, OpenAchievements).Sign;
        LeaderboardsButtonIcon = AddKey(keys, Tone.Blue, "Services/BEST_SCORES_TITLE", LeaderboardsSign, OpenLegacyLeaderboards).Sign;
        AddKey(keys, Tone.Blue, "Options/SUPPORT", "Lifebuoy", ShowCustomerSupportFeedbackForm);
        // A second row in the same card; the variable is used again for each row of keys.
        keys = AddKeyRow(game);
        AddKey(keys, Tone.Blue, "Options/CREDITS", "Heart", ShowCredits);
        AddKey(keys, Tone.Blue, "Options/PRIVACY", "ShieldLock", OpenPrivacyPolicyURL);
        AddKey(keys, Tone.Blue, "Options/TERMS", "FileDocument", OpenEULAURL);
        AddKey(keys, Tone.Blue, "Options/WEBSITE", "Information", OpenOstrelGamesWebsite);

        // An empty box that takes the spare height and so pushes the two red keys to the bottom,
        // away from the harmless ones.
        Part.Box(page, "gap").Stretching(1, 1);
        keys = AddKeyRow(page);
        AddKey(keys, Tone.Red, "Options/RESET", "Restart", ShowResetDialog);
        AddKey(keys, Tone.Red, "Options/DELETE", "TrashCan", ShowDeleteDialog);
        return page.Object;
    }

    private void AddAccountCard(Spot page)
    {
        var card = AddCard(page, "Options/ACCOUNT");
        var films = AddRow(card, Signs.Extra, "Options/RELEVANT_FILMS");
        RelevantAdsSwitch = UIToggleSwitch.Create(films);
        // Tells the layout checks that the switch is covered on purpose by the touch area below.
        films.Object.Add(new MeantSo { Flaws = Flaw.CoveredControl });
        // Lies over the whole row, outside its layout, and takes the click before the switch does.
        // The switch therefore doesn't flip by itself: the consent dialog opens, and
        // UpdateAdsSwitch shows the answer afterwards.
        Part.Add<Touchable>(films, "AskAboutFilms").Filling().Free().Clickable(ShowAdConsentDialog, growth: 0);

        // No name yet: UpdateDiscord writes either the invitation with its reward or the note that
        // the player has joined.
        var community = AddRow(card, "AccountGroup", null);
        (DiscordInfoGo, DiscordInfoText) = (community.Object, community.Name);
        Key.Create(community, Tone.Teal, "Options/COMMUNITY").Sized(220, 46).Calling(ConnectToDiscord);

        var signIn = AddRow(card, "AccountKey", "Options/SIGN_IN");
        // Hidden until UpdateAppleObjects knows whether there is an account or a way to sign in.
        AppleSection = signIn.Hidden().Object;
        AppleLoginGo = Key.Create(signIn, Tone.Green, "Options/SIGN_IN").Sized(220, 46).Calling(LoginApple).Object;
        // The row's hidden value label becomes the account name; its object is switched on when a
        // user is signed in.
        AppleNameLabel = signIn.Value.ForPlayerText();
        AppleStatusGo = AppleNameLabel.Object;
    }

    [Preview("options-game")]
    private static void ShowGame()
    {
        var settings = Sample.Screen<SettingsDialogueScript>();
        // Built before Show, because the volumes are read only when an AudioManager exists.
        SoundScene.Build();
        settings.Show();
    }

    [Preview("options-more")]
    private static void ShowMore()
    {
        ShowGame();
        // Must follow the opening: the first Show would otherwise choose the game page.
        Instance.ShowMiscView();
    }
}
