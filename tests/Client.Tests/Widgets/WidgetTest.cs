/*
 * Gives each test a fresh TestHost with the asset folder as a source, and takes both away
 * afterwards.
 */
using Engine.Running;
using Engine.Storage;
using Simulation.Localization;

namespace Client.Tests.Widgets;

/// <summary>An engine with the game's own texts and data, in English.</summary>
public abstract class WidgetTest
{
    private AssetFolder _assets = null!;

    protected TestHost Host { get; private set; } = null!;

    [SetUp]
    public void Start()
    {
        Host = new();
        Resources.Sources.Add(_assets = AssetFolder.Find()!);
        Texts.Language = "English";
        Texts.Reload();
    }

    [TearDown]
    public void End()
    {
        // The language outlives the host, so a test that switched to German must not pass it on.
        Texts.Language = "English";
        Resources.Sources.Remove(_assets);
        Host.Dispose();
    }
}
