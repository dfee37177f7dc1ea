/*
 * Hides the interface and the map's signs with a double click on open ground and brings them back
 * in five ways, all within one game. Each round hides everything anew, so it also depends on the
 * round before having restored the double click's normal effect.
 */
using Client.Flows;
using Client.Hud;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Overlays.Indicators;
using Engine.Scenes;
using Simulation.Rewards;

namespace Play.Tests.Screens;

public sealed class HiddenInterfaceTests : PlayedTest
{
    private static readonly Vector3 Meadow = new(536, 0, 700);

    private Pilot _pilot = null!;

    private static bool AreSignsSeen => UIOverlayManager.Instance.Camera!.Enabled;

    [Test]
    public void ADoubleClickOnTheGroundPutsEverythingAwayAndWhateverNeedsItBringsItBack()
    {
        _pilot = Start(company: 20);
        // The first request has to be a real one, because the click below goes to the first icon.
        var town = _pilot.World.Cities.First(town => town.Requests is [{ IsNone: false }, ..]);
        // picked and left again, it must not point at anything later
        _pilot.Click(town, "Icons[0]");
        _pilot.Press("Escape");
        (string Way, Action Return)[] ways =
        [
            ("another double click", DoubleClickMeadow),
            ("Escape", () => _pilot.Press("Escape")),
            ("a click on a building", () => _pilot.Click(_pilot.World.Warehouses[0])),
            ("a screen that opens and closes", OpenAndCloseGarage),
            ("a new level", ReachLevel),
        ];
        // The name of the way serves as the assertion message and tells which round failed.
        foreach (var (way, bringBack) in ways)
        {
            _pilot.LookAt(Meadow);
            DoubleClickMeadow();
            foreach (var part in (string[])["Garage", "SettingsKey", "CoinsWarning"]) _pilot.SeesNo(part);
            Assert.That(AreSignsSeen, Is.False, way);

            bringBack();
            foreach (var part in (string[])["Garage", "SettingsKey", "CoinsWarning"]) _pilot.Sees(part);
            // Bringing the interface back must also leave no handler for Escape behind. The cast
            // gives null the type that the tuple comparison needs.
            Assert.That((AreSignsSeen, BackButtonManager.Instance.Top), Is.EqualTo((true, (IBackButtonHandler?)null)), way);
            Assert.That(Stage.FindAll<IndicatorManager>().Single().Canvas.Enabled, Is.False, way);
        }
    }

    private void DoubleClickMeadow() => _pilot.DoubleClick(_pilot.Locate(Meadow));

    private void OpenAndCloseGarage()
    {
        ResourceUIHandler.Instance.ShowGarage();
        _pilot.Play(1);
        _pilot.Press("Escape");
    }

    private void ReachLevel()
    {
        // Pays exactly what the level still lacks: with 300 of 1000 points, for example, the
        // reward is 700.
        new PlayerXpReward { Value = _pilot.Owner.LevelInfo.Experience - _pilot.Owner.Experience }.GiveRewardAsItem(_pilot.World);
        _pilot.Play(0.5);
        // The interface has to be back while the celebration still runs, before it is clicked
        // away.
        _pilot.Sees("CoinsWarning");
        _pilot.ClickThrough();
    }
}
