/*
 * Plays through starts of the client that has to find or launch its own server, with the obstacles
 * a player may meet: a foreign server, damaged settings, blocked files, another build and signals
 * from the terminal. Each test works in a temporary App.DataFolder, with the server's files in a
 * folder below it. StartAlone clears App.Server before the client begins, and the tests then run
 * frames with Until until a state is reached. LocalServer, Settings and IdentifierManager are
 * static, so these tests can't share a process with others at the same time.
 */
using System.Diagnostics;
using Client.Connection;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Startup;
using Engine.Application;
using Engine.Storage;
using Engine.Typing;
using Server.Tests.Saves;
using Simulation.Localization;
using Simulation.Protocol;

namespace Server.Tests.Startup;

/// <summary>A player who knows nothing of servers.</summary>
public sealed class StartUpTests
{
    private readonly string _folder = App.DataFolder;

    private static string ServerFolder => Path.Combine(App.DataFolder, "server");

    [SetUp]
    public void MoveIn() => App.DataFolder = Directory.CreateTempSubdirectory("player").FullName;

    [TearDown]
    public void MoveOut()
    {
        // The process has to be gone before its folder is deleted, and the folder is deleted
        // before App.DataFolder points elsewhere again.
        if (LocalServer.Started is { HasExited: false } server) Kill(server);
        Directory.Delete(App.DataFolder, recursive: true);
        App.DataFolder = _folder;
    }

    [Test]
    public void TheClientStartsItsServerAndAnotherWhenThatDies()
    {
        using var client = StartAlone(Ports.FindPair());
        client.Until(() => HeadlessClient.IsPlaying);
        // Both are kept from the first session to tell the second process and the second session
        // from them.
        var (first, run) = (LocalServer.Started!, HeadlessClient.World.PacketQueueRemote);

        Kill(first);
        client.Until(() => UIManagerClientBackend.Instance.ConnectionIndicator.ParentGo.ActiveSelf);
        client.Until(() => HeadlessClient.IsPlaying && HeadlessClient.World.PacketQueueRemote != run);

        Assert.That(LocalServer.Started, Is.Not.SameAs(first));
        Assert.That(UIManagerClientBackend.Instance.ConnectionIndicator.ParentGo.ActiveSelf, Is.False);
    }

    /// <summary>The other one is at the usual port, and even has a company of that name: somebody has copied a folder.</summary>
    [Test]
    public void TheServerOfAnotherFolderIsLeftAloneAndThatOfTheOwnIsShared()
    {
        using var foreign = new ServerProcess();
        // Both folders hold the same company, so its name can't tell the servers apart; only the
        // folder can.
        foreach (var folder in (string[])[foreign.Folder, ServerFolder]) SampleCompany.WriteTo(folder);
        using var client = StartAlone(foreign.Port, SampleCompany.ID, SampleCompany.Installation);
        client.Until(() => HeadlessClient.IsPlaying);

        Assert.That(LocalServer.Port, Is.Not.Null.And.Not.EqualTo(foreign.Port));
        // The foreign server's log would show it if the client had let the company in there, even
        // for a moment.
        Assert.That(File.ReadAllText(Path.Combine(foreign.Folder, "server.log")), Does.Not.Contain("begins"));
        using var second = Process.Start(LocalServer.Command(foreign.Port))!;
        // ReadToEnd returns when the output is closed, so the second process must not stay. It is
        // given the foreign port but has to name the port of the server that already runs for this
        // folder.
        Assert.That(second.StandardOutput.ReadToEnd().Trim(), Is.EqualTo($"port {LocalServer.Port}"));
    }

    [Test]
    public void TheKeyToTheCompanyIsOnTheDiskAtOnceAndTwice()
    {
        using var client = StartAlone(Ports.FindPair());
        // A new store reads the folder afresh, so what the test sees later comes from the disk and
        // not from memory.
        Settings.Store = TwinSettings.In(App.DataFolder);
        UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.Now;
        client.Until(() => HeadlessClient.IsPlaying);
        var key = ReadKey();

        foreach (var name in (string[])["settings.json", "identity.json"])
        {
            // Half a line of JSON stands for a write that was cut short. One file is broken at a
            // time, and the key must come from the other.
            File.WriteAllText(Path.Combine(App.DataFolder, name), "{ \"Te");
            Settings.Store = TwinSettings.In(App.DataFolder);
            Assert.That(ReadKey(), Is.EqualTo(key), name);
            // This has to mend the broken file before the next pass breaks the other one, or no
            // copy of the key would be left.
            IdentifierManager.Initialize();
        }

        IdentifierManager.PlayerID.DeleteKey();
        Settings.Flush();
        Settings.Store = TwinSettings.In(App.DataFolder);
        // A deleted player must not come back from the second file, while the installation stays.
        Assert.That(ReadKey(), Is.EqualTo((key.Installation, default(string))));

        // With both files empty there is nothing left to recover from, so the player has to be
        // told, with the name of the file that was set aside.
        foreach (var name in (string[])["settings.json", "identity.json"]) File.WriteAllText(Path.Combine(App.DataFolder, name), "");
        Settings.Store = TwinSettings.In(App.DataFolder);
        IdentifierManager.Initialize();
        Assert.That(UIManagerClientBackend.Instance.GenericDialog.Description.Text, Does.EndWith("identity.json.broken"));

        static (string? Installation, string? Player) ReadKey() => (IdentifierManager.InstallationID.Value, IdentifierManager.PlayerID.Value);
    }

    /// <summary>A double click on a dock opens them. The player agrees in one, plays, and agrees in the other the next day.</summary>
    [Test]
    public void TwoWindowsAtTheVeryFirstStartHaveOneCompany()
    {
        // Both stores are opened before either window has a company, so the second one starts out
        // knowing nothing of the first.
        var (port, windows) = (Ports.FindPair(), new[] { TwinSettings.In(App.DataFolder), TwinSettings.In(App.DataFolder) });
        foreach (var window in windows)
        {
            Settings.Store = window;
            IdentifierManager.Initialize();
        }
        // ConvertAll goes through the windows in order, and each client is disposed before the
        // next begins: the second agrees only after the first has played.
        var players = Array.ConvertAll(windows, window =>
        {
            using var client = new HeadlessClient(port, prepare: () => (App.Server, Settings.Store) = (null, window));
            // The key is pressed only when the panel has stopped moving.
            client.Until(static () => QelLibUIManager.Instance.CharacterPanel is { IsVisible: true, Tweener.IsTweening: false });
            client.Host.Type(KeyboardKey.Enter);
            client.Until(() => HeadlessClient.IsPlaying);
            return IdentifierManager.PlayerID.Value;
        });
        Assert.That(players[1], Is.EqualTo(players[0]));
    }

    /// <summary>The obstacle is a folder where a file belongs: that stops even an administrator.</summary>
    [TestCase("lock", "Trouble/FOLDER_REFUSES", "server")]
    [TestCase("players/SAMPLE42.json", "Trouble/UNREADABLE_SAVE", "server/players/SAMPLE42.json")]
    public void WhatKeepsThePlayerOutIsNamedAndCanBeMended(string obstacle, string term, string place)
    {
        // CreateDirectory makes the parents as well, so the server's folder exists already when
        // the client first starts.
        var blocked = Directory.CreateDirectory(Path.Combine(ServerFolder, obstacle));
        using var client = StartAlone(Ports.FindPair(), SampleCompany.ID, SampleCompany.Installation);
        var message = UIManagerClientBackend.Instance.GenericDialog;
        client.Until(() => message.IsVisible);
        // Thirty more frames give a wrong panel the time to appear before its absence is checked.
        for (var i = 0; i < 30; i++) client.Host.LongFrame(1);
        client.Host.TakeLines();

        Assert.That(message.Description.Text, Does.StartWith(Texts.Translate(term)).And.EndWith(Path.GetFullPath(place, App.DataFolder)));
        Assert.That(QelLibUIManager.Instance.CharacterPanel.IsVisible, Is.False, "the connection is not to blame");

        // Delete without recursion works on an empty folder only, so it also fails if something
        // was written into the obstacle.
        blocked.Delete();
        // In the first case there is no save yet, and in the second the obstacle stood in its
        // place; both now get one, so that the same company can enter after the click.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(ServerFolder, "players")).FullName, "SAMPLE42.json"), FirstVersionSave.As(SampleCompany.ID));
        client.Host.Click(message.NormalButton.Object);
        client.Until(() => HeadlessClient.IsPlaying);
        Assert.That(HeadlessClient.World.Player!.ID, Is.EqualTo(SampleCompany.ID));
    }

    [Test]
    public void ThePlayerHearsThatNothingIsSavedAndPlaysOn()
    {
        SampleCompany.WriteTo(ServerFolder);
        // The folder takes the name of the file that a save is first written to, so the existing
        // save can be read but not replaced.
        var obstacle = Directory.CreateDirectory(Path.Combine(ServerFolder, "players", "SAMPLE42.json.new"));
        using var client = StartAlone(Ports.FindPair(), SampleCompany.ID, SampleCompany.Installation);
        var message = UIManagerClientBackend.Instance.GenericDialog;

        // Both must hold in the same frame: the message doesn't keep the player out of the game.
        client.Until(() => message.IsVisible && HeadlessClient.IsPlaying);

        Assert.That(message.Description.Text, Does.StartWith(Texts.Translate("Trouble/UNSAVED")).And.EndWith("players"));
        UIDialog.FinishAnyShow();
        UIExitDialog.Instance.InstantShow();
        Assert.That(UIExitDialog.Instance.Message.Text, Is.EqualTo(Texts.Translate("General/EXIT_GAME_UNSAVED")));
        obstacle.Delete();
        // The dialog stays open meanwhile, so its text has to follow the state of the saves by
        // itself.
        client.Until(() => UIExitDialog.Instance.Message.Text == Texts.Translate("General/EXIT_GAME_MSG"));
    }

    /// <summary>The player updates the game, and starts it right after the old one.</summary>
    [Test]
    public void TheServerMakesWayForThatOfAnotherBuildWhenNobodyPlays()
    {
        int port;
        using (var client = StartAlone(Ports.FindPair()))
        {
            client.Until(() => HeadlessClient.IsPlaying);
            // The port is read while the client plays, because it is needed after the client has
            // gone.
            port = LocalServer.Port!.Value;
            Assert.That(Ask(), Is.EqualTo(TroubleKind.OtherBuild));
        }
        // The method itself is passed, not its result, so NUnit can ask again every 50 ms for up
        // to ten seconds.
        Assert.That(Ask, Is.EqualTo(TroubleKind.MakesWay).After(10_000, 50));
        Assert.That(LocalServer.Started!.WaitForExit(TimeSpan.FromSeconds(10)));
        // One save shows that the company was written before the server left.
        Assert.That(Directory.GetFiles(Path.Combine(ServerFolder, "players"), "*.json"), Has.Length.EqualTo(1));

        // An answer without an error becomes an empty string, and one that can't be read as a
        // trouble gives null, which equals neither expected kind.
        TroubleKind? Ask() => ServerTrouble.Read((string?)RawClient.Ask(port, "mine", "", build: "0.2.0+another")["error"] ?? "")?.Kind;
    }

    /// <summary>Ctrl-C and a closed terminal reach the server as well, which may still have to wait for room on the disk.</summary>
    [Test]
    public void TheTerminalEndsTheGameAndNotItsServer()
    {
        using var client = StartAlone(Ports.FindPair());
        client.Until(() => HeadlessClient.IsPlaying);
        var server = LocalServer.Started!;

        Send("-INT");
        Send("-HUP");
        // A second without an exit counts as having ignored both signals; the process must still
        // obey the third.
        Assert.That(server.WaitForExit(TimeSpan.FromSeconds(1)), Is.False);
        Send("-TERM");
        Assert.That(server.WaitForExit(TimeSpan.FromSeconds(10)));

        void Send(string signal)
        {
            // This needs a Unix shell. Waiting for it keeps the signals in the order of the calls.
            using var kill = Process.Start("sh", ["-c", $"kill {signal} {server.Id}"]);
            kill.WaitForExit();
        }
    }

    /// <summary>
    /// Without a player and an installation the client begins as a newcomer; with them it enters a
    /// company whose save the test provides.
    /// </summary>
    private static HeadlessClient StartAlone(int port, string? player = null, string? installation = null) =>
        new(port, player: player, installation: installation, prepare: static () => App.Server = null);

    private static void Kill(Process server)
    {
        // Kill only asks for the end; the wait makes sure that the process has gone before the
        // caller goes on.
        server.Kill();
        server.WaitForExit();
    }
}
