/*
 * Checks the overlay icons over the map: the zoom border, stepping aside for keys, the states of
 * the upgrade key and texts linked to another layer. Tests that need the whole interface open it
 * for themselves and dispose of it at the end, while the sidestep runs on a bare host.
 */
using Client.Cameras;
using Client.Overlays;
using Client.Overlays.Buttons;
using Client.Samples;
using Client.Spare;
using Client.Tests.Interface;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Model;
using static Client.EntityDialogs.UIDataDialogBase;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Tests.Overlays;

public class OverlayTests
{
    [Test]
    public void AZoomOnTheBorderKeepsWhatWasShown()
    {
        using var game = new OpenInterface();
        var view = CameraScript.Current ?? CameraRig.Build(Vector3.Zero);
        (float Zoom, bool IsNear)[] steps = [(1, false), (0.5f, false), (0.44f, true), (0.5f, true), (0.54f, true), (0.56f, false), (0, true)];
        foreach (var (zoom, isNear) in steps)
        {
            view.SetZoomRelative(zoom);
            for (var frame = 0; frame < 2; frame++)
            {
                game.Host.Frame();
                Assert.That(UIOverlayManager.Instance.ZoomedIn, Is.EqualTo(isNear), $"at {zoom}");
            }
        }
    }

    [Test]
    public void IconsComeBackFromBesideAKeyOnlyWhenTheMapMoves()
    {
        using var host = new TestHost();
        Screen.Size = new(1280, 720);
        var (step, home) = (new Sidestep(), new Rect(30, 500, 100, 50));
        List<Rect> keys = [new(20, 520, 60, 60), new(20, 440, 60, 60)];
        void Look(Rect icons, List<Rect> covered)
        {
            // Choose is given the icons where they are now, sidestep included; the 60 frames then
            // give Advance time to finish the move.
            step.Choose(new(icons.X + step.Way.X, icons.Y + step.Way.Y, icons.Width, icons.Height), covered);
            for (var frame = 0; frame < 60; frame++) { host.Frame(); step.Advance(); }
        }

        Look(home, keys);
        var aside = step.Way;
        // The icons start at x 30 and the keys end at x 80, so clearing them sideways takes more
        // than 50. One key overlaps the icons from y 520 on; the other fills y 440 to 500, right
        // beside them, and bars the way there.
        Assert.That((aside.X > 50, aside.Y), Is.EqualTo((true, 0)));
        Look(home, []);
        Assert.That(step.Way, Is.EqualTo(aside), "the keys have left");
        Look(new(35, 500, 100, 50), []);
        Assert.That(step.Way, Is.EqualTo(Vector2.Zero), "the map has moved");
    }

    [TestCase(-1, true, ElementSourceType.Facility, false, false)]
    [TestCase(0, true, ElementSourceType.Facility, true, false)]
    [TestCase(-1, false, ElementSourceType.Facility, true, false)]
    [TestCase(0, false, ElementSourceType.Facility, true, true)]
    [TestCase(0, false, ElementSourceType.Route, false, false)]
    public void TheUpgradeKeyComesLockedShortlyBeforeItsLevel(
        int levelsBeyond, bool isOfShowing, ElementSourceType selection, bool isShown, bool isUsable)
    {
        using var game = new OpenInterface();
        var world = SandboxData.Client!;
        var level = Parameters.Current.FacilityUpgradeAvailableLevel;
        var shownFrom = level - Parameters.Current.FacilityUpgradeVisibleOffset;
        // With an available level of 10 and an offset of 2, the cases would put the player at
        // levels 7, 8, 9, 10 and 10: hidden, locked, locked, usable, and hidden again because a
        // route is selected. Single throws if the level is not configured.
        world.Player!.LevelInfo = Parameters.Current.PlayerLevelInfos.Single(info => info.Level == (isOfShowing ? shownFrom : level) + levelsBeyond);
        var overlay = UIOverlayManager.Instance.AddOrGet(Sample.View(world.FacilityList.First(farm => farm.Area!.Unlocked)))!;
        var key = overlay.OverlaySubElements.OfType<UIOverlaySubFacilityDialogButton>().First(key => key.ContextToUse == Context.Normal);

        UIOverlayManager.Instance.DoSelect(overlay, selection, updateVisibility: true, updateSelection: true, [], playSound: false);

        Assert.That((key.Object.ActiveInHierarchy, key.Button.Interactable), Is.EqualTo((isShown, isUsable)));
        Assert.That(key.LevelParent.ActiveSelf ? key.LevelText.Text : "", Is.EqualTo(isShown && !isUsable ? $"{level}" : ""));
    }

    [Test]
    public void LinkedTextsFollowTheirPlacesAndLeaveTheirLayerBehind()
    {
        using var game = new OpenInterface();
        var canvas = Canvases.For(ScreenOrder.Overlays);
        var (layer, wrapper) = (Part.Box(canvas, "layer"), Part.Box(canvas, "wrapper"));
        var (shown, hidden) = (TextStyle.Body.Write(wrapper), TextStyle.Body.Write(wrapper).Hidden());
        var link = wrapper.Object.Add(new UIOverlayChildLinkText { Target = layer });

        link.AddChildLinks();
        // The wrapper moves after its texts were linked, so the shown text, by now a child of the
        // layer, needs UpdateLinks to follow it. The hidden text stays below the wrapper.
        wrapper.At(Alignment.MiddleCenter, 30, 40);
        link.UpdateLinks();
        Assert.That((shown.Object.Parent, hidden.Object.Parent), Is.EqualTo((layer.Object, wrapper.Object)));
        Assert.That(Vector3.Distance(shown.Object.Position, wrapper.Object.Position), Is.LessThan(0.01f));

        // The shown text no longer hangs below the wrapper, yet it must go with the link; the
        // layer belongs to others and has to survive.
        link.Delete();
        Assert.That((shown.IsDestroyed, layer.IsDestroyed), Is.EqualTo((true, false)));
    }
}
