/*
 * Plays the settings dialogue as a player would, through clicks and typing, and checks what
 * remains in the switches, the settings store and the owner's data. The tests share the single
 * SettingsDialogueScript instance, reached through Dialog, and each begins with Start, which
 * supplies the Pilot that acts and looks. Persistence is shown either by a restart or by reading
 * the settings file again. Reset and deletion go through Confirm, which opens the dialogue itself
 * and so needs it closed beforehand.
 */
using Client.Connection;
using Client.Options;
using Client.Shopping;
using Client.Startup;
using Engine.Application;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Players;

namespace Play.Tests.Options;

public sealed class SettingsTests : PlayedTest
{
    private static SettingsDialogueScript Dialog => SettingsDialogueScript.Instance;

    [Test]
    public void EverySwitchAndTheLanguageSurviveARestart()
    {
        var pilot = Start(company: 20);
        pilot.Click("SettingsKey");
        // Taken before the first change, because the check after the restart expects the exact
        // opposite of each value and not fixed states.
        var before = ReadSwitches();

        pilot.Click(Dialog.MusicSetting.VolumeSlider);
        pilot.Click(Dialog.SFXSetting.MuteToggle);
        foreach (var toggle in new[] { Dialog.DayCycleSwitch, Dialog.CargoSwitch, Dialog.NotificationsSwitch }) pilot.Click(toggle);
        pilot.Click("UI/LANGUAGE_BUTTON_TEXT");
        pilot.Click("Deutsch");
        pilot.Press("Escape");
        // From here the labels are looked up in German, so finding them shows that the open
        // dialogue was translated at once. Object names and text keys still work as before.
        pilot.Sees("Einstellungen");
        pilot.Sees("Sprache");
        pilot.Click("Mehr");
        pilot.Click("AskAboutFilms");
        pilot.Click("Services/CONSENT_AGREE");

        pilot.Restart();
        pilot.Click("SettingsKey");
        pilot.Sees("Einstellungen");
        // Four of the five values were clicked directly. The fifth, RelevantAdsSwitch, has to be
        // flipped by AskAboutFilms and the consent that follows.
        Assert.That(ReadSwitches(), Is.EqualTo(before.Select(static isOn => !isOn)));
        // A click on the slider sets it near its middle, so 0.4 to 0.6 passes.
        Assert.That(Dialog.MusicSetting.VolumeSlider.Value, Is.EqualTo(0.5f).Within(0.1f));
        Assert.That(pilot.Owner.LocalizationLanguageCode, Is.EqualTo("de"));

        // This second flip takes the switch back to its first position. Comparing with IsOn
        // instead of a constant keeps the check independent of that position.
        pilot.Click(Dialog.NotificationsSwitch);
        Assert.That(pilot.Owner.NotificationsEnabled, Is.EqualTo(Dialog.NotificationsSwitch.IsOn));
    }

    [Test]
    public void TheChosenLanguageIsKeptEvenIfTheGameIsCutOff()
    {
        var pilot = Start(company: 20);
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var file = Path.Combine(folder.FullName, "settings.json");
            Settings.Store = new FileSettings(file);
            pilot.Click("SettingsKey");
            pilot.Click("UI/LANGUAGE_BUTTON_TEXT");
            pilot.Click("Deutsch");
            pilot.Press("Escape");
            pilot.Press("Escape");
            // A second FileSettings reads the path afresh, so the choice must have reached the
            // disk, with no Restart or Quit before it. The store holds the name "German", while
            // the owner carries the code "de".
            Assert.That(new FileSettings(file).Read("Language"), Is.EqualTo("German"));
        }
        finally { folder.Delete(recursive: true); }
    }

    [Test]
    public void SettingsThatCouldNotOpenHoldUpNoLesson()
    {
        var pilot = Start(company: 20);
        UIGameShop.Instance.Show();
        // The shop is already showing, so this call must be turned down, leaving the dialogue
        // neither visible nor open.
        Dialog.Show();
        pilot.Play(1);
        Assert.That((UIGameShop.Instance.IsVisible, Dialog.IsVisible, Dialog.IsOpen), Is.EqualTo((true, false, false)));
    }

    [Test]
    public void CommunitySupportAndQuestionnaireReachTheServer()
    {
        var pilot = Start(company: 20);
        var notes = pilot.Owner.Notes;
        pilot.Click("SettingsKey");
        pilot.Click("Options/TAB_MORE");
        pilot.Click("Options/COMMUNITY");
        pilot.Press("Escape");
        pilot.ClickThrough();
        pilot.Sees("General/DISCORD_JOINED_TEXT");
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes + Parameters.Current.DiscordReward));

        (string Key, string Text)[] pages =
        [
            ("Services/ACHIEVEMENTS_TITLE", "AchievementsDialog"), ("Services/BEST_SCORES_TITLE", "Services/BEST_SCORES_DESC"),
            ("Options/CREDITS", "Options/CREDITS_3_TEXT"), ("Options/PRIVACY", "Pages/PRIVACY_1_HEAD"), ("Options/WEBSITE", "Pages/ABOUT_TITLE"),
        ];
        // Escape closes each page again, since the next key lies on the tab beneath it.
        foreach (var (key, text) in pages)
        {
            pilot.Click(key);
            pilot.Sees(text);
            pilot.Press("Escape");
        }

        pilot.Click("Options/SUPPORT");
        pilot.Click("Pages/HELP_SUPPORT_KEY");
        pilot.Click("EmailField");
        pilot.Type("amy@quillow.o");
        pilot.Click("MessageField");
        pilot.Type("My lorry is lost");
        pilot.Click("Options/SEND");
        // The address still ends in a single letter, so the form must not be sent. With zero
        // seconds this looks at once; typing "rg" at the end then completes "org".
        pilot.SeesNo("General/MESSAGE_SENT_CUSTOMER_SUPPORT_TITLE", mostSeconds: 0);
        pilot.Click("EmailField");
        pilot.Press("End");
        pilot.Type("rg");
        pilot.Click("Options/SEND");
        pilot.Click("General/OK_TEXT");

        pilot.Click("UIFeedbackRequestElement");
        pilot.Click("General/SURVEY_GO_BUTTON");
        foreach (var answer in new[] { "START_EASY", "START_HARD", "PACE_RIGHT", "BEST_TOWNS" }) pilot.Click($"Options/ASK_{answer}");
        // START_EASY was ticked first and START_HARD after it. The expected [false, false, true]
        // means that the later answer cleared the earlier one.
        Assert.That(QuestionnaireDialog.Instance.Questions[0].Boxes.Select(static box => box.IsChecked), Is.EqualTo([false, false, true]));
        pilot.Click("Options/SEND");
        pilot.Sees("General/SURVEY_THX_TITLE");
        pilot.ClickThrough();
        pilot.SeesNo("UIFeedbackRequestElement");
    }

    [Test]
    public void ResetAndDeleteNeedTheirPhraseAndTheServer()
    {
        var pilot = Start(new PilotOptions { Company = 20, Prepare = static () => Settings.Set("DisableTutorial", "Yes") });
        var id = pilot.Owner.ID;

        // The phrase in capitals must not count, so the level stays 20. This proves something as
        // long as RESET_TEXT contains a small letter.
        Confirm(pilot, "Options/RESET", UIResetDialog.RESET_TEXT.ToUpperInvariant());
        Assert.That(pilot.Owner.LevelInfo.Level, Is.EqualTo(20));
        pilot.Click("Options/KEEP");
        pilot.Press("Escape");

        Confirm(pilot, "Options/RESET", UIResetDialog.RESET_TEXT);
        // PlayerData.Client can be null while the game reloads; the pattern is then false and the
        // wait goes on. Level 1 alone is not enough, as loading must have ended too.
        pilot.PlayUntil(static () => PlayerData.Client is { LevelInfo.Level: 1 } && GameLoader.State == GameLoader.LoadingState.Loaded);
        pilot.Play(3);
        pilot.ClickThrough();
        Assert.That(pilot.Owner.ID, Is.EqualTo(id));

        pilot.CutLink();
        Confirm(pilot, "Options/DELETE", UIDeleteDialog.DELETE_TEXT);
        pilot.Sees("Options/OFFLINE");
        pilot.Click("General/OK_TEXT");
        pilot.MendLink();
        Assert.That((App.IsRunning, IdentifierManager.PlayerID.Value), Is.EqualTo((true, id)));

        // The refused deletion left its dialogue open with the phrase typed, so confirming once
        // more is enough now that the link is back.
        pilot.Tap(pilot.Locate("ConfirmKey"));
        pilot.PlayUntil(static () => !App.IsRunning);
        Assert.That(Settings.Has("PlayerID"), Is.False);
        pilot.Quit();
    }

    /// <summary>
    /// A switch added here must also be flipped in the restart test, which expects all of them
    /// inverted.
    /// </summary>
    private static bool[] ReadSwitches() =>
    [
        Dialog.SFXSetting.MuteToggle.IsChecked, Dialog.DayCycleSwitch.IsOn, Dialog.CargoSwitch.IsOn, Dialog.NotificationsSwitch.IsOn,
        Dialog.RelevantAdsSwitch.IsOn,
    ];

    /// <summary>
    /// Types the phrase and confirms, but checks nothing, because callers expect different
    /// outcomes. Settings must be closed on entry, hence the Escape after a refused reset.
    /// </summary>
    private static void Confirm(Pilot pilot, string deed, string phrase)
    {
        pilot.Click("SettingsKey");
        pilot.Click("Options/TAB_MORE");
        pilot.Click(deed);
        pilot.Click("messageField");
        pilot.Type(phrase);
        pilot.Click("ConfirmKey");
    }
}
