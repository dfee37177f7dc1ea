using System.Runtime.CompilerServices;
using Client.Flows;
using Client.Hud;
using Client.PanelKit;
using Client.Widgets;
using Player;

namespace Play.Tests.Startup;

public sealed class MemoryTests : PlayedTest
{
    /// <summary>One listener or one text that knows a thing of the old world keeps all of it.</summary>
    [Test]
    public void NothingKeepsTheOldWorldAfterAReload()
    {
        var pilot = Start(company: 20);
        foreach (var key in (string[])["GarageIcon", "RoutesIcon", "BuildIcon", "ShopIcon", "ContractIcon"])
        {
            pilot.Click(key);
            pilot.Press("Escape");
        }
        var old = UseWhatOutlivesTheWorld(pilot);

        pilot.Reload();
        GC.Collect();

        Assert.That(old.Any(thing => thing.IsAlive), Is.False, () => string.Join('\n', Keepers.Find(kept => old.Any(thing => thing.Target == kept))));
        pilot.Click("GarageIcon");
    }

    // in a method of its own, so that no variable of the test holds the world
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference[] UseWhatOutlivesTheWorld(Pilot pilot)
    {
        var world = pilot.World;
        var words = Term.Of(() => $"{world.Cities.Count} towns");
        QelLibUIManager.Instance.SliderPanel.SetData(new() { TitleKey = words, SliderMax = 5 });
        UIManager.GenericDialog.Show("General/OK_TEXT", words, "General/OK_TEXT", () => GC.KeepAlive(world));
        pilot.Play(1);
        pilot.Press("Escape");

        // the mouse remembers what it has pressed last
        pilot.Click("GarageIcon");
        return [new(world), new(ResourceUIHandler.Instance.Object)];
    }
}
