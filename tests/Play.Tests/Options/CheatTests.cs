/*
 * Works through the cheat console, tab by tab, and checks what its keys do to the company, the
 * view, the tutorial and the link to the server. The tests begin with OpenCheats, which sends the
 * code word as a support message and then opens the panel. After that Press, PressAllBut and Write
 * act on the tab that is chosen at the time, so a tab has to be clicked before its keys are named.
 * Several tests end in another company or level, and they wait for PlayerData.Client before they
 * go on.
 */
using Client.Cameras;
using Client.Cheats;
using Client.Country;
using Client.Diagnostics;
using Client.Options;
using Client.Startup;
using Client.Tutorial;
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Logs;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Shopping;

namespace Play.Tests.Options;

public sealed class CheatTests : PlayedTest
{
    /// <summary>
    /// Current has a value once the console exists, so this is for use after OpenCheats.
    /// </summary>
    private static CheatConsole Panel => CheatConsole.Current!;

    [Test]
    public void TheCodeWordOpensCheatsThatBothEndsAgreeOn()
    {
        var pilot = Start(company: 20);
        // With no seconds to wait, the button's absence is checked at once.
        pilot.SeesNo("OnScreenButton", mostSeconds: 0);
        OpenCheats(pilot);

        pilot.Click(Panel.EconomyButton);
        Press(pilot, "Drop notes", "Client notes", "Drop notes", "Drop coins", "Drop fuel",
            "Coins", "Notes", "Tickets", "Tokens", "Reset offers", "Clear ad cooldowns");
        // The notes must come to exactly this number after the whole row of keys, while for the
        // coins a lower bound is enough.
        Assert.That((pilot.Owner.Notes, pilot.Owner.Coins >= 100_000_000), Is.EqualTo((100_000, true)));
        // The space is part of the test: "1 234" has to be read as 1234.
        Write(pilot, Panel.getResourcesInputText, "1 234");
        Press(pilot, "Set coins", "Set notes");
        Assert.That(pilot.Owner.Notes, Is.EqualTo(1234));

        pilot.Click(Panel.VehicleDropdown);
        pilot.Click(Panel.VehicleDropdown.Options[2]);
        pilot.Click(Panel.VehicleLevelDropdown);
        pilot.Click(Panel.VehicleLevelDropdown.Choice.Children[2]);
        Press(pilot, "Add vehicle");
        // A new vehicle is added at the end of the list, so the last one must have the type and
        // level just chosen.
        var vehicle = pilot.World.VehicleList[^1];
        Assert.That((vehicle.LevelInfo.BaseInfo.Type, vehicle.LevelInfo.Level), Is.EqualTo((Panel.VehicleDropdown.Options[2], 2)));
        Press(pilot, "All vehicles", "All variants", "Empty all tanks", "Add decoration", "Any decoration", "All rewards");
        Press(pilot, "Print contracts", "Fail 1", "Fail 2", "Fail 3", "Complete 1", "Complete 2", "Complete 3");
        pilot.Agree();

        pilot.Click(Panel.InventoryButton);
        Write(pilot, Panel.Object.GetFirstBelow<InventoryBox_Console>()!.HashIDField, Parameters.Current.GlobalInventoryData.Boxes[0].GetHashID());
        var units = pilot.Owner.InventoryUnits;
        Press(pilot, "Subscription", "Notes booster", "No timer", "Add box", "Resources", "Data", "All", "Boosters", "Add");
        // The whole row of keys has to add exactly two units to the inventory, so a box or booster
        // that is added twice would show.
        Assert.That(pilot.Owner.InventoryUnits, Is.EqualTo(units + 2));

        pilot.Click(Panel.SocialButton);
        Write(pilot, Panel.getSendInviteInputText, "ab-cd ef12");
        // The invitation reward is left for last because it is followed by windows that have to be
        // clicked away.
        PressAllBut(pilot, "Add invite reward");
        Press(pilot, "Add invite reward");
        pilot.ClickThrough();
        pilot.Restart();

        // No code word is typed after the restart: the button must be there because the cheats are
        // still enabled.
        pilot.Click("OnScreenButton");
        pilot.Click(Panel.EconomyButton);
        var level = Panel.Object.GetFirstBelow<PlayerCheatInputField>()!;
        Write(pilot, level.input, "0");
        // From 0, seven steps up and one down give 6, the level at which the company has to begin
        // again.
        for (var i = 0; i < 7; i++) Press(pilot, "+");
        Press(pilot, "-", "Reset progress");
        pilot.PlayUntil(static () => PlayerData.Client is { LevelInfo.Level: 6 } && GameLoader.State == GameLoader.LoadingState.Loaded);
        pilot.Play(3);
    }

    [Test]
    public void SwitchesOfTheViewComeBackAndTheConsoleShowsTheLog()
    {
        var pilot = Start(company: 7);
        OpenCheats(pilot);

        // The ground has its faces only while somebody looks.
        CountryScene.IsUnwatched = false;
        foreach (var name in new[] { "Clouds", "Terrain", "Foliage", "Cliffs", "Roads", "Facilities", "Towns" })
        {
            // The renderers are noted before the key is pressed, because those it switches off
            // might no longer be found afterwards. Particle systems are left out.
            var drawn = Renderer.All.ToArray().Where(static renderer => renderer is not ParticleSystem).ToList();
            Press(pilot, name);
            // This may include renderers that were off from the start. They don't count below
            // unless the second press switches them on, so a positive count proves that something
            // came back.
            var gone = drawn.FindAll(static renderer => renderer.IsAlive() && !renderer.IsActiveAndEnabled);
            Press(pilot, name);
            Assert.That(gone.Count(static renderer => renderer.IsActiveAndEnabled), Is.Positive, name);
        }
        string[] twice = ["Overdraw", "No films", "Instancing", "BatterySaving Off", "ExtraZoom toggle", "Night On"];
        // These keys are switches, so two presses have to restore the view. The material and the
        // zoom limit are compared with their usual values below.
        foreach (var name in twice) Press(pilot, name, name);
        Assert.That((CameraScript.Instance.MainCamera.Replacement, CameraScript.Instance.MaxZoomInfo.Distance),
            Is.EqualTo(((Material?)null, CameraRig.Farthest)));
        pilot.Click(Panel.zoomSensitivySlider);
        pilot.Click(Panel.dayCycleSlider);
        // The keys held back were pressed above or have a test or step of their own, such as
        // Exception, Sign in and the camera flight. Pressed here, they would disturb the rest.
        PressAllBut(pilot, [
            .. twice, "Clouds", "Terrain", "Foliage", "Cliffs", "Roads", "Facilities", "Towns",
            "Remote", "Disable IPv4", "Block network", "Exception", "Sign in", "Camera flight"]);
        Press(pilot, "Camera flight");
        // The flight needs time to end. Dragging has to work again afterwards, and the panel must
        // be back.
        pilot.Play(16);
        Assert.That((CheatConsole.IsPanelVisible, CameraScript.Instance.DisableDragging), Is.EqualTo((true, false)));

        pilot.Click(Panel.LocalizationButton);
        PressAllBut(pilot);
        // English is chosen last, since PressAllBut has just gone through the other keys of this
        // tab and the steps that follow look for English names.
        Press(pilot, "English");
        foreach (var tab in new[] { Panel.ABButton, Panel.AudioButton, Panel.NoneButton })
        {
            pilot.Click(tab);
            // Exactly one page may be open, and it must be the one whose button was clicked.
            Assert.That(Panel.Tabs.Where(static each => each.Page.ActiveSelf).Select(static each => each.Button), Is.EqualTo([tab]));
            PressAllBut(pilot);
        }
        pilot.Click(Panel.UIButton);
        Press(pilot, "Toggle UI", "Toggle UI", "Toggle overlay", "Toggle overlay", "Hide all", "Disable counters");
        // Keys that hide the interface or open a window of their own are left out, and the last
        // three are pressed one by one below, where their windows are answered.
        PressAllBut(pilot, "Toggle UI", "Toggle overlay", "Hide all", "Disable counters", "Review", "Quality dialog", "Tracking: ours");
        Press(pilot, "Tracking: ours");
        pilot.Press("Enter");
        Press(pilot, "Review");
        pilot.Click("Survey/YES");
        pilot.Click("General/OK_TEXT");
        Assert.That(pilot.Owner.AppReviewPromptedRateSelected);
        Press(pilot, "Quality dialog");
        pilot.Click("DayNightToggle");
        pilot.Press("Escape");

        pilot.Click("OnScreenButton");
        pilot.Click(Panel.GeneralButton);
        Press(pilot, "Exception");
        // The pilot is told that this error was wanted.
        pilot.Expect("Foobar!");
        pilot.Click("Cheats/CONSOLE");
        Assert.That(UIConsole.Instance.Logs.Text, Does.Contain("Foobar!").And.Contain("<#FF00FF>"));
        pilot.Click("Logs On");
        for (var i = 0; i <= 1000; i++) UIConsole.LogMessageReceived($"line {i}.", "", LogType.Log);
        pilot.Play(0.1);
        Assert.That(UIConsole.Instance.Logs.Text, Does.Not.Contain("line 1000."));
        pilot.Click("Logs Off");
        Assert.That(UIConsole.Instance.Logs.Text, Does.Contain("line 1000.").And.Not.Contain("line 0."));

        var showedRate = UIConsole.Instance.FpsText.Object.ActiveSelf;
        pilot.Click("Cheats/FRAME_RATE");
        Assert.That(UIConsole.Instance.FpsText.Object.ActiveSelf, Is.Not.EqualTo(showedRate));
        pilot.Click("Options/SEND");
        Assert.That(UIConsole.Instance.Parent.ActiveSelf, "it steps aside for the picture only");
        var support = Path.Combine(pilot.ServerFolder, "support");
        // The report arrives some time after the click, so the folder is looked at every 50
        // milliseconds for up to ten seconds. Until it exists an empty list stands in, because
        // GetFiles would throw.
        Assert.That(() => Directory.Exists(support) ? Directory.GetFiles(support, "*-log*") : [], Is.Not.Empty.After(10_000, 50));
    }

    [Test]
    public void ALevelUpGoesOnOnlyAfterTheOpinionIsThankedFor()
    {
        var pilot = Start(company: 11);
        OpenCheats(pilot);
        pilot.Click(Panel.EconomyButton);
        Press(pilot, "Level up");
        pilot.ClickThroughUntil(() => pilot.CanSee("Survey/QUESTION"));

        pilot.Click("Survey/NO");
        pilot.Sees("Pages/HELP_TITLE");
        pilot.Press("Escape");
        pilot.Sees("Survey/THANKS");
        // Sending the player to the help page isn't yet an answer: the survey stays open until the
        // thanks are confirmed.
        Assert.That(DoYouLikeTheGameSurveyManager.Instance.SurveyAnswered, Is.False);
        pilot.Click("General/OK_TEXT");
        pilot.ClickThrough();
        // The level must have been reached and the question asked only once, although windows of
        // both kinds were waiting.
        Assert.That((pilot.Owner.LevelInfo.Level, pilot.Owner.AppReviewPromptedCount), Is.EqualTo((12, 1)));
    }

    /// <summary>
    /// The last two numbers are the level at which the module begins and the coins it grants beyond
    /// the usual start: none for the first, 450 for the second.
    /// </summary>
    [TestCase("Module 1", TutorialModule.Module1, 1, 0)]
    [TestCase("Module 2", TutorialModule.Module2, 2, 450)]
    public void TheCompanyBeginsAgainAtAModule(string key, TutorialModule kind, int level, int extraCoins)
    {
        var pilot = Start(company: 20);
        OpenCheats(pilot);
        pilot.Click(Panel.TutorialButton);
        Press(pilot, "Tutorial Enabled");
        // The setting is worded the other way round from the key: one press turns the tutorial off
        // and stores Yes. The next press has to turn it on again, or the module would not start.
        Assert.That(Settings.GetText("DisableTutorial"), Is.EqualTo("Yes"));
        Press(pilot, "Tutorial Enabled", "Enable buttons", key);

        // The client's data may be null while one company replaces another, hence the question
        // mark. The level alone isn't enough, as the tutorial must be active too.
        pilot.PlayUntil(() => PlayerData.Client?.LevelInfo.Level == level && TutorialTrigger.IsActive);
        Assert.That(TutorialTrigger.CurrentModuleInfo!.Name, Is.EqualTo(TutorialTrigger.GetModuleInfo(kind)!.Name));
        Assert.That(pilot.Owner.Coins, Is.EqualTo(Parameters.Current.StartingCoins + extraCoins));
    }

    [TestCase("Jobs")]
    [TestCase("Name creator")]
    [TestCase("Big boy")]
    [TestCase("Start module")]
    public void AShortModuleBeginsAtItsKey(string key)
    {
        var pilot = Start(company: 20);
        OpenCheats(pilot);
        pilot.Click(Panel.TutorialButton);
        var jobs = TutorialTrigger.GetModuleInfo(TutorialModule.MiniJob)!.Name;
        Write(pilot, Panel.TutorialModuleText, jobs);
        Write(pilot, Panel.TutorialModuleResetText, jobs);
        Press(pilot, "Reset module");
        // This key hides the panel without closing it, so the first click does that.
        pilot.Click("OnScreenButton");
        pilot.Click("OnScreenButton");
        Press(pilot, key);
        pilot.Play(3);
        // The module runs and the panel has made way for it.
        Assert.That((TutorialTrigger.IsActive, Panel.Console.ActiveSelf), Is.EqualTo((true, false)));
    }

    [Test]
    public void TheGameFindsItsServerAgainAfterEachTrialOfTheLink()
    {
        var pilot = Start(company: 7);
        OpenCheats(pilot);
        Write(pilot, Panel.getSandboxInputText, "abc");
        Press(pilot, "Load state");
        Assert.That(CheatConsole.IsPanelVisible, "an ID that is too short is left to be mended");

        // The pilot keeps both ends in step, and would wait for ever on a link that it believes to be whole.
        pilot.CutLink();
        // Disable IPv4 is pressed twice and so ends as it began, while the block stays on until it
        // is pressed again further down.
        Press(pilot, "Block network", "Disable IPv4", "Disable IPv4", "Remote");
        pilot.Click("OnScreenButton");
        // Something has to be held back by the block first, or the empty list after its removal
        // would prove nothing.
        pilot.PlayUntil(static () => NetworkConnection.DelayedActions.Count > 0);
        Press(pilot, "Block network");
        Assert.That(NetworkConnection.DelayedActions, Is.Empty);
        // The link is mended only when nothing is delayed any more, and signing in then joins the
        // two ends again.
        pilot.MendLink();
        Press(pilot, "Sign in");
        pilot.Click("OnScreenButton");

        pilot.Click(Panel.EconomyButton);
        Press(pilot, "10 levels");
        pilot.ClickThrough();
        // The company started at 7 and was given ten levels. Reaching 17 shows that commands pass
        // through the link again.
        Assert.That(pilot.Owner.LevelInfo.Level, Is.EqualTo(17));
    }

    [Test]
    public void TheTimersCountDownWhatRuns()
    {
        var pilot = Start(new PilotOptions { Company = 7, Arrange = Subscribe });
        OpenCheats(pilot);
        pilot.Click(Panel.InventoryButton);
        Press(pilot, "Subscription");
        var timer = Panel.Object.GetFirstBelow<DEBUG_SubscriptionRewardTimer>()!;
        var before = timer.TimerText.Text;
        pilot.Play(2);
        // Only the remaining time may be shown for a subscription, and after two seconds its text
        // must have moved on.
        Assert.That(timer.TimerText.Text, Does.Contain("Remaining").And.Not.Contain("Next Reward").And.Not.EqualTo(before));
        Press(pilot, "Notes booster");
        // The 37 at the end is the TrickleAmount that Subscribe gave to the booster.
        Assert.That(timer.TimerText.Text, Does.Contain("Next Reward").And.EndWith("\n37\n"));
        Press(pilot, "No timer");
        Assert.That(timer.Object.ActiveSelf, Is.False);

        static void Subscribe(SandboxData world)
        {
            // The length is in milliseconds: 30 * 60 * 1000 is 1,800,000, or half an hour. The
            // subscription lasts that long, and the booster twice as long with a trickle after
            // each half hour, so both are still running when the timers are read.
            var (now, length) = (Timekeeper.CurrentPhysicsStamp, new QelTimespan(30 * 60 * 1000));
            world.Player!.Subscriptions.Add(new(Parameters.Current.FindProduct(SubscriptionIDs.GoldWeekly)!, now + length));
            new Booster.Notes { ID = "notes", Created = now.ToDateTimeUTC(), LastTrickle = now, TrickleTimespan = length, TrickleAmount = 37 }
                .Start(world, length + length);
        }
    }

    [Test]
    public void AnotherCompanyIsLoadedUnderThePlayersOwnID()
    {
        var pilot = Start(company: 7);
        // The guest's company has to be known to the server before its ID can be loaded, so it
        // joins and leaves again first.
        pilot.Invite(company: 15).Do("close");
        OpenCheats(pilot);
        Write(pilot, Panel.getSandboxInputText, Guest.ID);
        Press(pilot, "Load state");
        pilot.PlayUntil(static () => PlayerData.Client is { LevelInfo.Level: 15 } && GameLoader.State == GameLoader.LoadingState.Loaded);
        pilot.Play(3);
        // The state is the guest's, as level 15 shows, but the ID must remain the player's own and
        // the cheats must stay enabled.
        Assert.That((pilot.Owner.ID, PlayerData.CheatsEnabled), Is.EqualTo((Client.Samples.GrownCompany.ID, true)));
    }

    [Test]
    public void AModuleThatTheGameLacksIsNamedInTheConsole()
    {
        var pilot = Start(company: 20);
        OpenCheats(pilot);
        pilot.Click(Panel.TutorialButton);
        Press(pilot, "Big boy, old");
        // Since no module starts, the panel must remain open. In the tests where a module begins,
        // it is hidden.
        Assert.That((TutorialTrigger.IsActive, Panel.Console.ActiveSelf), Is.EqualTo((false, true)));
        UIConsole.Instance.Show();
        pilot.Play(0.1);
        Assert.That(UIConsole.Instance.Logs.Text, Does.Contain("no module of the kind"));
    }

    /// <summary>
    /// Takes the player's own way to the code word, through the settings to the support message,
    /// and sends it. The two Escapes close what was opened on the way, and the last click leaves
    /// the cheat panel open.
    /// </summary>
    private static void OpenCheats(Pilot pilot)
    {
        foreach (var key in new[] { "SettingsKey", "Options/TAB_MORE", "Options/SUPPORT", "Pages/HELP_SUPPORT_KEY", "MessageField" }) pilot.Click(key);
        pilot.Type(Pilot.CheatWord);
        pilot.Click("Options/SEND");
        pilot.Press("Escape");
        pilot.Press("Escape");
        pilot.Click("OnScreenButton");
    }

    private static void Write(Pilot pilot, TextField field, string text)
    {
        pilot.Click(field);
        pilot.Type(text);
    }

    /// <summary>
    /// Keys are sought only on the page of the chosen tab, so equal names on other tabs don't
    /// interfere. Single throws unless exactly one tab is chosen.
    /// </summary>
    private static List<Key> FindKeys() => Panel.Tabs.Single(static tab => tab.Button.IsChosen).Page.GetBelow<Key>();

    /// <summary>Presses keys by the texts that they begin with.</summary>
    private static void Press(Pilot pilot, params string[] names)
    {
        // The keys are collected again for each name, since a press may change the page. The name
        // of the key's object has to match in full, and First throws if the page lacks it.
        foreach (var name in names) pilot.Click(FindKeys().First(key => key.Object.Name == name));
    }

    private static void PressAllBut(Pilot pilot, params string[] names)
    {
        // The list is fixed before the first click, but whether a key can be used is asked just
        // before its turn, as an earlier key may have locked it. A name that no key bears is
        // ignored here, unlike in Press.
        foreach (var key in FindKeys().Where(key => !names.Contains(key.Object.Name)))
            if (key.Button.Interactable) pilot.Click(key);
    }
}
