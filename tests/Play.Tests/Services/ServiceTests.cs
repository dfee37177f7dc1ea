/*
 * Plays the game together with its services on the desktop: films and the consent question, the
 * terms, a fresh start, notices, achievements, invites and log files. Each test starts its own
 * pilot, and GameLoader.State tells it when a load or reload is over. The temporary folder is made
 * once for the class and becomes App.DataFolder in the last test, which needs files that outlive a
 * restart of the game.
 */
using Client.Connection;
using Client.Services.Ads;
using Client.Services.Platform;
using Client.Services.Platform.Local;
using Client.Startup;
using Engine.Application;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Rewards;

namespace Play.Tests.Services;

public sealed class ServiceTests : PlayedTest
{
    private const string Film = "Services/FILM_TITLE";

    private string _folder = null!;

    [OneTimeSetUp]
    public void MakeFolder() => _folder = Directory.CreateTempSubdirectory("services").FullName;

    [OneTimeTearDown]
    public void RemoveFolder() => Directory.Delete(_folder, recursive: true);

    [Test]
    public void AFilmPaysOnlyWhenItWasWatchedToItsEnd()
    {
        var pilot = Start(company: 6);
        var rewards = 0;

        // The question stands in for the first film, and can't be put aside.
        Watch();
        pilot.Sees("Services/CONSENT_TITLE");
        pilot.Press("Escape");
        pilot.Click("Services/CONSENT_AGREE");
        // Answering the question pays like a film, though none was shown.
        Assert.That((rewards, pilot.Owner.ShowTargetedAds, pilot.CanSee(Film)), Is.EqualTo((1, true, false)));

        foreach (var close in (Action[])[() => pilot.Press("Escape"), () => pilot.Click("Tooltips/CLOSE")])
        {
            Watch();
            pilot.Sees(Film);
            close();
            pilot.SeesNo(Film);
            // Eleven seconds would bring a film to its end, so one that was merely hidden by
            // closing would pay here and be noticed.
            pilot.Play(11);
        }
        Assert.That(rewards, Is.EqualTo(1));

        // The second request comes while the first is under way, and must bring neither another
        // film nor another reward.
        Watch();
        Watch();
        pilot.Sees(Film);
        pilot.Play(3);
        // Nothing is paid while the film runs; the reward is looked for after it has left the
        // screen.
        Assert.That(rewards, Is.EqualTo(1));
        pilot.SeesNo(Film);
        pilot.Play(1);
        // Two rewards but one completed film, because the first reward came from the consent
        // question.
        Assert.That((rewards, pilot.Owner.RewardedAdCompletedCounter, AdManager.IsRewardedAvailable(RewardedPlacement.Fuel)), Is.EqualTo((2, 1, true)));

        // A film that a reload cuts short pays nothing, and leaves the picture to the world.
        Watch();
        pilot.Sees(Film);
        ClientConnectionManager.Instance.Expunged();
        // The loader must first be seen leaving Loaded. Without this wait the next one would be
        // met at once by the world that is about to go.
        pilot.PlayUntil(() => GameLoader.State != GameLoader.LoadingState.Loaded);
        pilot.PlayUntil(() => GameLoader.State == GameLoader.LoadingState.Loaded);
        Assert.That((rewards, Display.Showcase, AdManager.IsRewardedAvailable(RewardedPlacement.Fuel)), Is.EqualTo((2, (object?)null, true)));

        void Watch() => AdManager.Watch(RewardedPlacement.Fuel, () => rewards++);
    }

    [Test]
    public void TheTermsCanBeReadBeforeAgreeing()
    {
        var pilot = Start(new PilotOptions());

        pilot.Click("privacy policy");
        pilot.Sees("Pages/PRIVACY_1_HEAD");
        pilot.Press("Escape");
        pilot.SeesNo("Pages/PRIVACY_1_HEAD");
        pilot.Click("UI/USER_AGREEMENT_ACCEPT_AND_PLAY_TEXT");
        pilot.PlayUntil(() => GameLoader.State == GameLoader.LoadingState.Loaded);

        // Reading the policy and then agreeing must come to one session.
        Assert.That(pilot.Owner.Sessions.Count, Is.EqualTo(1));
    }

    [Test]
    public void AFreshStartLeadsIntoANewCompany()
    {
        var pilot = Start(company: 12);
        var id = pilot.Owner.ID;

        pilot.World.SendEvent.PlayerResetOrEnableCheats("confirmfreshstart");
        pilot.PlayUntil(() => GameLoader.State != GameLoader.LoadingState.Loaded);
        pilot.PlayUntil(() => GameLoader.State == GameLoader.LoadingState.Loaded);

        // The ID stays while the level falls back to 1: the company is new, the player is the
        // same.
        Assert.That((pilot.Owner.ID, pilot.Owner.LevelInfo.Level, pilot.World.VehicleList.Count), Is.EqualTo((id, 1, 2)), "only the two that Mira gives");
    }

    [Test]
    public void TheDesktopKeepsNoticesAchievementsAndLogsFromOneStartToTheNext()
    {
        var pilot = Start(new PilotOptions { Company = 12, Prepare = () => App.DataFolder = _folder });
        pilot.Sees("L-plates off");
        SocialServicesManager.ShowAchievements(showNative: true);
        pilot.Sees("2 of 10");
        pilot.Press("Escape");

        var notes = pilot.Owner.Notes;
        pilot.World.SendEvent.JoinDiscord();
        pilot.Sees("Pages/COMMUNITY_TITLE");
        pilot.Click("Pages/COMMUNITY_TITLE > CloseKey");
        // The notes were read before JoinDiscord, so the difference is just its reward.
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes + Parameters.Current.DiscordReward));

        AppInvites.SendInvite(pilot.Owner);
        pilot.Sees("Services/COPIED", mostSeconds: 10);
        Assert.That(UiBackend.Clipboard.Text,
            Does.Contain($"--link \"velora://invite?referrer={pilot.Owner.ID}&type=invite\" --server {Environment.MachineName} --port {App.ServerPort}"));

        // The test begins on a Tuesday morning. The next event begins a week later at noon, while the game is closed.
        var sessions = pilot.Owner.Sessions.Count;
        // Seven and a half days after a Tuesday morning is a Tuesday evening. From 8:00, for
        // example, it is 20:00, past the noon at which the event began.
        pilot.Restart(TimeSpan.FromDays(7.5));
        pilot.Sees("This week in Quillow");
        Assert.That(pilot.Owner.Sessions.Count, Is.EqualTo(sessions + 1));
        pilot.Restart();
        pilot.Play(2);
        // The second restart follows at once: notices already shown stay away, and no further
        // session is counted.
        Assert.That((pilot.CanSee("This week in Quillow"), pilot.CanSee("L-plates off"), pilot.Owner.Sessions.Count), Is.EqualTo((false, false, sessions + 1)));

        var logs = File.ReadAllText(Path.Combine(_folder, "analytics.log"));
        Assert.That(logs, Does.Contain("\"CityLevels\"").And.Contain("\"StartedStampEvent\"").And.Not.Contain(pilot.Owner.ID));

        // The lines that led up to a failure are kept with it, and nothing by which the player is known.
        Engine.Logs.Log.Line("all is quiet");
        Logger.LogException(new InvalidOperationException("a wheel came off"));
        pilot.Play(0.1);
        pilot.Expect("a wheel came off");
        LocalFiles.Finish();
        // In this pattern (?s) lets the dot match line breaks too, so the quiet line may stand any
        // number of lines before the failure, but not after it.
        Assert.That(File.ReadAllText(Path.Combine(_folder, "crash.log")), Does.Match("(?s)all is quiet.*a wheel came off")
            .And.Not.Contain(pilot.Owner.ID).And.Not.Contain(IdentifierManager.InstallationID.Value));
    }
}
