/*
 * Tests saved settings against real files and the resource cache against a counting source. Every
 * test gets its own temporary folder, removed afterwards together with the registered sources. A
 * restart is played by opening a second FileSettings on the same path. The cache tests read the
 * Loads counter to tell a fresh load from a remembered one.
 */
using System.Runtime.CompilerServices;
using Engine.Logs;
using Engine.Storage;

namespace Engine.Tests.Storage;

public class StorageTests : EngineTest
{
    private string _folder = null!;

    /// <summary>
    /// Hides System.IO.File inside this class, hence the full names below. The "player" folder
    /// doesn't exist yet when a test begins.
    /// </summary>
    private string File => Path.Combine(_folder, "player", "settings.json");

    [SetUp]
    public void MakeFolder() => _folder = Directory.CreateTempSubdirectory().FullName;

    [TearDown]
    public void RemoveFolder()
    {
        // The list of sources is static, so a source left in it would answer the requests of later
        // tests.
        Resources.Sources.Clear();
        Directory.Delete(_folder, recursive: true);
    }

    [Test]
    public void SettingsOfEachKindSurviveARestart()
    {
        Settings.Store = new FileSettings(File);
        // JSON has no number for infinity, so this value shows that the store can carry it all the
        // same.
        Settings.Set("volume", float.NegativeInfinity);
        Settings.Set("share", 0.1f);
        Settings.Set("name", "Große \"Fahrt\"\n貨物");
        Settings.Set("level", int.MinValue);
        Settings.Set("changed", 1);
        // The text replaces the number under the same key, which is why GetInt falls back to 7
        // below.
        Settings.Set("changed", "a text now");
        Assert.That(Settings.GetText("name"), Does.StartWith("Große"));
        Settings.Flush();

        Settings.Store = new FileSettings(File);
        Assert.That((Settings.GetFloat("volume"), Settings.GetFloat("share"), Settings.GetText("name"), Settings.GetInt("level")),
            Is.EqualTo((float.NegativeInfinity, 0.1f, "Große \"Fahrt\"\n貨物", int.MinValue)));
        Assert.That((Settings.GetInt("changed", 7), Settings.GetText("changed"), Settings.Has("level"), Settings.GetText("none", "-")),
            Is.EqualTo((7, "a text now", true, "-")));
        // Saving may leave no temporary file beside the settings.
        Assert.That(Directory.GetFiles(Path.GetDirectoryName(File)!), Has.Length.EqualTo(1));
    }

    /// <summary>
    /// Text that is cut off, valid JSON with an empty section, and no content at all take the same
    /// way out.
    /// </summary>
    [TestCase("{ \"Texts\": { \"name\": ")]
    [TestCase("{ \"Texts\": null }")]
    [TestCase("")]
    public void ABrokenFileIsSetAside(string content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, content);

        var settings = new FileSettings(File);

        // Opening must not throw: the old content is kept under ".broken", one warning is logged,
        // and the settings start empty but usable.
        Assert.That(settings.Read("name"), Is.Null);
        Assert.That(System.IO.File.ReadAllText(File + ".broken"), Is.EqualTo(content));
        Assert.That(Host.TakeLines().Single().Type, Is.EqualTo(LogType.Warning));
        settings.Write("name", "new");
        settings.Flush();
        Assert.That(new FileSettings(File).Read("name"), Is.EqualTo("new"));
    }

    [Test]
    public void AnAsynchronousLoadAlwaysAnswersLater()
    {
        var source = new Source();
        Resources.Sources.Add(source);
        var answers = new List<string>();
        void Ask(string path) => Resources.LoadAsync<TextAsset>(path, found => answers.Add(found.Name), () => answers.Add("failed"));

        // In the second round the bell comes from the cache, and its answer must still wait for
        // the frame. Loads stays at 1, as the source doesn't count what is missing.
        for (var i = 0; i < 2; i++)
        {
            Ask("missing");
            Ask("bell");
            Assert.That(answers, Is.Empty);
            Host.Frame();
            Assert.That(answers, Is.EqualTo(new[] { "failed", "bell" }));
            answers.Clear();
        }
        Assert.That(source.Loads, Is.EqualTo(1));

        // An exception in the source reaches the caller as a plain failure and the log as an
        // exception.
        Ask("broken");
        Host.Frame();
        Assert.That((answers.Single(), Host.TakeLines().Single().Type), Is.EqualTo(("failed", LogType.Exception)));
    }

    [Test]
    public void OnlyWhatNobodyHoldsIsUnloaded()
    {
        var source = new Source();
        Resources.Sources.Add(source);
        var held = Resources.Load<TextAsset>("held");
        LoadAndDrop();

        Resources.UnloadUnused();

        Assert.That(Resources.Load<TextAsset>("held"), Is.SameAs(held));
        LoadAndDrop();
        // One load for "held" and two for "dropped", which was forgotten in between. The later
        // uses of held keep it reachable during UnloadUnused.
        Assert.That(source.Loads, Is.EqualTo(3));
        Resources.Unload(held!);
        // An explicit Unload forgets the asset even though the test still holds it.
        Assert.That(Resources.Load<TextAsset>("held"), Is.Not.SameAs(held));
    }

    // inlined, it would leave the asset on the stack of the test
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void LoadAndDrop() => Resources.Load<TextAsset>("dropped");

    private sealed class Source : IResourceSource
    {
        public int Loads { get; private set; }

        public object? Load(string path, Type type)
        {
            if (path == "broken") throw new InvalidDataException("no bell");
            if (path == "missing") return null;
            Loads++;
            return new TextAsset(path, []);
        }
    }
}
