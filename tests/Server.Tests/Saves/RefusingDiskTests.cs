/*
 * Blocks the writing of files and checks that nothing is lost and that the trouble is told. The
 * first test does so to a whole server, the second to SafeFolder alone, where the order of copies
 * and writes can be seen. The last one starts a copy of the server with a damaged data file. Where
 * a server reports trouble, its line is parsed and compared with the kind and path that are
 * expected.
 */
using System.Diagnostics;
using System.Runtime.Versioning;
using Engine.Running;
using Newtonsoft.Json.Linq;
using Server.Saves;
using Simulation.Protocol;

namespace Server.Tests.Saves;

/// <summary>A folder in the place where the next file is made refuses writes as a full disk does, whoever runs the test.</summary>
public sealed class RefusingDiskTests
{
    [TestCase(true)]
    [TestCase(false)]
    public void PlayWaitsInMemoryUntilItCanBeWritten(bool isMended)
    {
        using var server = new ServerProcess();
        var id = RawClient.Register(server.Port, "mine");
        var save = Path.Combine(server.Folder, "players", id + ".json");
        // Made before the player enters, so that not even the first save gets through.
        var obstacle = Directory.CreateDirectory(save + ".new");
        using (var link = new RawClient(server.Port + 1))
        {
            link.Enter(id, "mine");
            link.Send("AddExperience", 1, new JObject { ["Amount"] = 7 });
            link.Send("PlayerCompanyNameTest", 2, new JObject { ["Name"] = "Still here" });
            // The answer to the second event shows that the server has got as far as the first, so
            // the experience is in its memory when the link closes.
            link.ReceiveNext("PlayerCompanyNameTest");
        }
        Assert.That(ServerTrouble.Read(server.ReadLine()), Is.EqualTo(new ServerTrouble(TroubleKind.Unsaved, Path.GetDirectoryName(save)!)));
        // Nothing could be written, so the 7 can only come from memory.
        using (var again = new RawClient(server.Port + 1)) Assert.That((int)again.Enter(id, "mine")["Player"]!["ExperienceOnLevel"]!, Is.EqualTo(7));

        if (isMended)
        {
            obstacle.Delete();
            Assert.That(server.ReadLine(), Does.Contain("saved again"));
            Assert.That(File.ReadAllText(save), Does.Contain("\"ExperienceOnLevel\":7"));
        }
        // A server that stops with unsaved play says so by its exit code, 1 instead of 0.
        Assert.That(server.Stop(), Is.EqualTo(isMended ? 0 : 1));
    }

    [Test]
    [UnsupportedOSPlatform("windows")]
    [Platform(Exclude = "Win", Reason = "a user's folders are his own there")]
    public void ACopyComesFirstAndGoesOnlyWithItsName()
    {
        using var host = new TestHost();
        using var files = new FileThread();
        var path = Directory.CreateTempSubdirectory("safe").FullName;
        var folder = new SafeFolder(Path.Combine(path, "things"), files);
        Write("a", "first");
        // Its name begins with that of the other, which shows below that deleting "a" doesn't take
        // "ab" along.
        Write("ab", "another's");
        var obstacle = Directory.CreateDirectory(Path.Combine(folder.Folder, "a.1.kept.new"));

        folder.Keep("a", "first");
        Write("a", "second");
        // The copy is stuck, so the write behind it must wait: the disk still has the first text,
        // while loading already gives the second. Were the file written ahead of its copy, the
        // text to be kept could be lost.
        Assert.That((folder.IsBehind, folder.Load("a", text => text), List()), Is.EqualTo((true, "second", "a.json=first ab.json=another's")));

        obstacle.Delete();
        folder.Finish();
        // With the way free, both are made up for in order: first the copy, then the new text,
        // which moves the old one to .bak.
        Assert.That(List(), Is.EqualTo("a.1.kept=first a.bak=first a.json=second ab.json=another's"));
        Assert.That(Directory.GetFiles(folder.Folder).Select(File.GetUnixFileMode), Has.All.EqualTo(UnixFileMode.UserRead | UnixFileMode.UserWrite));

        folder.Delete("a");
        Assert.That(folder.Has("a"), Is.False);
        Write("a", "anew");
        // Neither the copy nor the .bak of the deleted company has stayed, so the new one under
        // the same name can't fall back on them.
        Assert.That(List(), Is.EqualTo("a.json=anew ab.json=another's"));
        Directory.Delete(path, recursive: true);

        void Write(string name, string text)
        {
            folder.Write(name, text);
            folder.Finish();
        }

        // Only files are listed, so the obstacle, a folder, doesn't show. Ordinal order puts
        // "a.json" before "ab.json" on every machine.
        string List() =>
            string.Join(' ', Directory.GetFiles(folder.Folder).Order(StringComparer.Ordinal).Select(file => $"{Path.GetFileName(file)}={File.ReadAllText(file)}"));
    }

    /// <summary>The server finds its data beside its program, so a copy of both stands for an installation.</summary>
    [TestCase("Bootstrap_Main_singleplayer_sandbox.json")]
    [TestCase("WorldColliders.json")]
    public void ADamagedFileOfTheGameIsNamedBeforeAnybodyLogsIn(string name)
    {
        var game = Directory.CreateTempSubdirectory("game");
        var data = game.CreateSubdirectory("assets/data").FullName;
        // Climbs from the folder of the tests to the first one that has assets/data.
        var project = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(project.FullName, "assets", "data"))) project = project.Parent!;
        foreach (var file in project.GetFiles("assets/data/*.json")) file.CopyTo(Path.Combine(data, file.Name));
        foreach (var part in (string[])["Server.dll", "Server.runtimeconfig.json", "Simulation.dll", "QELLib.dll", "Engine.dll", "Newtonsoft.Json.dll"])
            File.Copy(Path.Combine(AppContext.BaseDirectory, part), Path.Combine(game.FullName, part));
        var text = File.ReadAllText(Path.Combine(data, name));
        // Half of a JSON file can't be parsed. The other data files stay whole, so only this one
        // can be named.
        File.WriteAllText(Path.Combine(data, name), text[..(text.Length / 2)]);

        string[] words = [Path.Combine(game.FullName, "Server.dll"), "--data", Path.Combine(game.FullName, "server"), "--port", $"{Ports.FindPair()}"];
        using var server = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardError = true, RedirectStandardInput = true })!;
        // Written ahead into the input, so that a server which starts in spite of the damage ends
        // too and the test doesn't hang.
        server.StandardInput.WriteLine("stop");

        Assert.That(ServerTrouble.Read(server.StandardError.ReadLine() ?? ""), Is.EqualTo(new ServerTrouble(TroubleKind.DamagedData, "assets/data/" + name)));
        // The folder can be deleted only when the process has let go of its files.
        server.WaitForExit();
        game.Delete(recursive: true);
    }
}
