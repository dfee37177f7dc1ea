/*
 * Keeps the settings sheet in step with the player, the sound, the map and the language, and
 * passes each change on. Init runs when the world is ready and again at each opening, and copies
 * the current state into the controls. Clicks go the other way, through the Toggle methods, to the
 * server or straight to the light and the overlays. _ignoreTriggers keeps the first direction from
 * setting off the second. Credits and languages open above the sheet, and Hide closes them first.
 */
using Client.Companies;
using Client.Country;
using Client.Flows;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Overlays;
using Client.Services.Ads;
using Client.Services.Notifications;
using Client.Services.Pages;
using Client.Services.Platform;
using Client.Sounds;
using Client.Startup;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Options;

/// <summary>The player's preferences on one page, and all that concerns his account on another.</summary>
public sealed partial class SettingsDialogueScript : UIDialog<SettingsDialogueScript>
{
    public TabBar Tabs = null!;
    public CreditsSubView CreditsView = null!;
    public LanguageSelectorMenu LanguageSelector = null!;
    public UIToggleSwitch NotificationsSwitch = null!, DayCycleSwitch = null!, CargoSwitch = null!;

    /// <summary>The switch only shows the player's answer; a click on it asks him again.</summary>
    public UIToggleSwitch RelevantAdsSwitch = null!;

    public VolumeSetting SFXSetting = null!, MusicSetting = null!;
    public SceneObject AppleSection = null!, AppleLoginGo = null!, AppleStatusGo = null!, DiscordInfoGo = null!;
    public Label AppleNameLabel = null!, DiscordInfoText = null!;
    public Label PlayerIDText = null!, GameVersionText = null!, LanguageText = null!;
    public Image AchievementsButtonIcon = null!, LeaderboardsButtonIcon = null!;
    public Button companyInformationButton = null!;
    public SceneObject QuitButtonGo = null!;

    [Authored] private SceneObject _gameplayView = null!;
    [Authored] private SceneObject _miscView = null!;
    /// <summary>
    /// Null until the first opening. It is kept afterwards, so the sheet opens again on the page
    /// last used.
    /// </summary>
    private SceneObject? _currentView;
    /// <summary>
    /// Player number and version, read once at the first Init; the foot texts are made from it at
    /// each language change.
    /// </summary>
    private SettingsPlayerData _data;
    /// <summary>
    /// True only while UpdateCheckMarks sets the switches, so that their handlers don't take this
    /// for a click.
    /// </summary>
    private bool _ignoreTriggers;
    private bool _initDone;

    /// <summary>From an opening to the next step back, even if that closes only the credits or the languages.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>
    /// Without a player the comparison with null is false, so the company key stays hidden. The
    /// level itself counts: with an unlock level of 5, level 5 is enough.
    /// </summary>
    private static bool HasCompanyName => PlayerData.Client?.LevelInfo.Level >= Parameters.Current.Chat.UnlockPlayerLevel;

    public static void PlayToggleSound(bool isOn) => VolumeSetting.PlayToggleSound(isOn);

    public override void Show(bool visualize = true)
    {
        // it stays shut while it closes or another screen opens, and lessons wait as long as it is open
        IsOpen |= !IsShowingDialog && Tweener is not { IsTweening: true };
        // Before the base shows the sheet, so that the player doesn't see the state of the last
        // opening.
        Init();
        base.Show(visualize);
        if (_currentView is null) ChangeView(_gameplayView);
    }

    public override void Hide(bool visualize = true)
    {
        IsOpen = false;
        // One step back at a time: an open credits or language list closes alone and the sheet
        // stays visible; only a further call hides the sheet.
        if (CreditsView.IsVisible) CreditsView.InstantHide();
        else if (LanguageSelector.IsVisible) LanguageSelector.InstantHide();
        else base.Hide(visualize);
    }

    public void Init()
    {
        // Without a player nothing is filled and _initDone stays false, so a later call can still
        // do the first part.
        if (PlayerData.Client is not { } player) return;
        if (!_initDone)
        {
            _initDone = true;
            _data = new(player.ID, App.Version);
            // Within Init this runs just once; after a later sign-in the method has to be called
            // again for the row to change.
            UpdateAppleObjects();
        }
        UpdateVolumes();
        UpdateCheckMarks(player);
        UpdateSocialSprites();
        UpdateCompanyInformation();
        UpdateFonts();
        // Needs _data, so it must come after the first part.
        UpdateLanguageRelatedElements();
    }

    public void ChangeView(SceneObject page)
    {
        // The old page goes off before the new one comes on, so choosing the page already shown
        // leaves it active.
        _currentView?.SetActive(false);
        page.SetActive(true);
        _currentView = page;
        Tabs.Choose(page == _gameplayView ? 0 : 1);
    }

    public void UpdateDiscord()
    {
        if (PlayerData.Client is not { } player) return;

        // Joined players see a plain note, others the invitation with the reward from the
        // parameters.
        if (player.Discord) DiscordInfoText.Say("General/DISCORD_JOINED_TEXT");
        else DiscordInfoText.Say(Term.Of("General/DISCORD_JOIN_VAR2_REWARD_INFO_PARAM_0", Parameters.Current.DiscordReward));
    }

    public void UpdateAppleObjects()
    {
        var (user, isSupported) = (PlayerData.Client?.UserApple, ClientSignIn.IsSupported());
        // Three cases: a signed-in user shows the name, no user with sign-in supported shows the
        // key, and neither hides the whole row.
        AppleSection.SetActive(user is not null || isSupported);
        AppleLoginGo.SetActive(user is null && isSupported);
        AppleStatusGo.SetActive(user is not null);
        AppleNameLabel.Text = user?.Name ?? "";
    }

    public void ToggleNotifications(bool on)
    {
        if (_ignoreTriggers) return;
        // Switching off needs no permission and is sent at once.
        if (!on)
        {
            SandboxData.Client?.SendEvent.NotificationSetting(false);
            return;
        }
        // Already on, or no player: nothing to ask for.
        if (PlayerData.Client is not { NotificationsEnabled: false }) return;

        // The server hears of it only from the callback of the permission request, not from the
        // click. The request also gets the toggle.
        NotificationManager.AndroidRequestAuthorization(static () => SandboxData.Client?.SendEvent.NotificationSetting(true), NotificationsSwitch.Toggle);
        PlayToggleSound(true);
    }

    public void ToggleDayCycle(bool on)
    {
        // Without a light controller the click changes nothing and makes no sound.
        if (_ignoreTriggers || LightController.Current is not { } light) return;

        light.EnableDayNightCycle = on;
        light.EnableDayNightOnce = true;
        PlayToggleSound(on);
    }

    public void ToggleCargoOverlay(bool on)
    {
        if (_ignoreTriggers) return;

        // Without an overlay manager the assignment is skipped, yet the click is still heard.
        UIOverlayManager.Current?.EnableCargoOverlay = on;
        PlayToggleSound(on);
    }

    public void ShowCredits() => CreditsView.Show();
    public void HideCredits() => CreditsView.Hide();
    public void ShowLanguages() => LanguageSelector.Show();
    public void HideLanguages() => LanguageSelector.InstantHide();
    public void LoginApple() => ClientSignIn.Login();
    public void OpenEULAURL() => App.OpenAddress(PageAddress.Privacy);
    public void OpenPrivacyPolicyURL() => App.OpenAddress(PageAddress.Privacy);
    public void OpenOstrelGamesWebsite() => App.OpenAddress(PageAddress.About);
    public void ConnectToDiscord() => SandboxData.Client?.SendEvent.JoinDiscord();
    public void ShowCustomerSupportFeedbackForm() => UICustomerSupportDialog.Instance.Show();
    /// <summary>
    /// The same action for both callbacks: whichever one runs, the switch is set from the player's
    /// stored answer and not from the click.
    /// </summary>
    public void ShowAdConsentDialog() => UIAdConsentDialog.Instance.Show(UpdateAdsSwitch, UpdateAdsSwitch);
    public void ExitTapped() => BackButtonManager.ExitGame();
    public void ShowResetDialog() => UIResetDialog.Instance.Show();
    public void HideResetDialog() => UIResetDialog.Instance.Hide();
    public void ShowDeleteDialog() => UIDeleteDialog.Instance.Show();

    public void ShowNameCreator()
    {
        // With cheats on, the level doesn't matter.
        if (HasCompanyName || PlayerData.CheatsEnabled) UICompanyInformationDialog.Current?.Show();
    }

    public void OpenLegacyLeaderboards()
    {
        // A player who isn't signed in only starts the sign-in here; this method doesn't go on to
        // the scores.
        if (SocialServicesManager.IsSignedIn()) SocialServicesManager.ShowLeaderboards(showNative: true);
        else SocialServicesManager.SignIn(isSilent: false);
    }

    public void OpenAchievements()
    {
        if (SocialServicesManager.IsSignedIn()) SocialServicesManager.ShowAchievements(showNative: true);
        else SocialServicesManager.ManualSignIn();
    }

    /// <summary>What was chosen here outlives a game that ends without a goodbye.</summary>
    protected override void OnHideEnd(bool visualize)
    {
        base.OnHideEnd(visualize);
        // Written when the sheet has finished hiding, not at each click.
        Settings.Flush();
    }

    protected override void OnLanguageChanged()
    {
        // Before the first Init _data is still empty, and the foot would show neither player nor
        // version.
        if (!_initDone) return;

        UpdateFonts();
        UpdateLanguageRelatedElements();
    }

    /// <summary>
    /// Fills the sheet as soon as the world is ready, without showing it.
    /// </summary>
    [WorldReady(LoadStep.Settings)]
    private static void Prepare() => Current?.Init();

    private void ShowGameplayView() => ChangeView(_gameplayView);
    private void ShowMiscView() => ChangeView(_miscView);

    /// <summary>At each opening: while the world loads, the sound hasn't read its stored volumes yet.</summary>
    private void UpdateVolumes()
    {
        // Without sound the sliders keep what they have until the next Init.
        if (AudioManager.Current is null) return;

        SFXSetting.Init();
        MusicSetting.Init();
    }

    private void UpdateCheckMarks(PlayerData player)
    {
        // Setting a switch can call its handler. Unguarded, merely opening the sheet could send a
        // notification setting or play the click sound.
        _ignoreTriggers = true;
        DayCycleSwitch.SetToggleState(LightController.Current?.EnableDayNightCycle == true);
        CargoSwitch.SetToggleState(UIOverlayManager.Current?.EnableCargoOverlay == true);
        // Taken from the player's data, so a permission that was asked for but not granted shows
        // as off at the next opening.
        NotificationsSwitch.SetToggleState(player.NotificationsEnabled);
        UpdateAdsSwitch();
        _ignoreTriggers = false;
    }

    /// <summary>
    /// Needs no guard, since the layout binds no handler to this switch. Without a player it shows
    /// off.
    /// </summary>
    private void UpdateAdsSwitch() => RelevantAdsSwitch.SetToggleState(PlayerData.Client?.ShowTargetedAds == true);

    private void UpdateSocialSprites()
    {
        AchievementsButtonIcon.Sprite = new(Part.SignName(AchievementsSign, Tone.Blue));
        LeaderboardsButtonIcon.Sprite = new(Part.SignName(LeaderboardsSign, Tone.Blue));
        // The quit key is built with the page but hidden at each Init.
        QuitButtonGo.SetActive(false);
    }

    /// <summary>
    /// Checked at each Init, so the key appears at the first opening after the player has reached
    /// the level.
    /// </summary>
    private void UpdateCompanyInformation() => companyInformationButton.SetActive(HasCompanyName);

    private void UpdateFonts()
    {
        // These labels keep their objects when the language changes, so each needs the font for
        // the new one; both callers do this before they write the texts.
        LocalizationHelper.UpdateLanguageFont(PlayerIDText);
        LocalizationHelper.UpdateLanguageFont(GameVersionText);
        LocalizationHelper.UpdateLanguageFont(DiscordInfoText);
    }

    private void UpdateLanguageRelatedElements()
    {
        GameVersionText.Say(Term.Of("General/VERSION_PARAM_0", _data.BundleVersion));
        PlayerIDText.Say(Term.Of("General/PLAYER_ID_PARAM_0", _data.PlayerID));
        // Joined by hand because of the icon, so the label holds finished text and must be written
        // again at each language change.
        LanguageText.Text = "<sprite index=30> " + Texts.Translate("UI/LANGUAGE_BUTTON_TEXT");
        UpdateDiscord();
    }
}
