/*
 * Checks where the camera stands while something is being shown to the player and after that ends.
 * Guide, a dialog made for these tests, starts a visit to Town as it opens and passes itself
 * along; the tests show and close it, let the host run and compare the camera's position with
 * Home, Town or Elsewhere. Each test builds its own interface first and the camera rig after it.
 */
using Client.Cameras;
using Client.Interface.Dialogs;
using Client.Tests.Interface;
using Engine.Cameras;
using Engine.Running;
using Engine.Scenes;

namespace Client.Tests.Cameras;

public class VisitTests
{
    private static readonly Vector3 Home = new(500, 0, 500), Town = new(600, 0, 560), Elsewhere = new(450, 0, 520);

    private static Vector3 Place => PlayerView.Instance.Object.Position;

    [TestCase(false)]
    [TestCase(true)]
    public void AScreenShowsAPlaceAndThePlayerGetsHisViewBackUnlessHeHasChosenAnother(bool choosesAnother)
    {
        using var game = new OpenInterface();
        CameraRig.Build(Home);
        var guide = OpenInterface.Sheet<Guide>();
        guide.Show();
        game.Settle();
        game.Host.Run(1.1f);
        Assert.That(Place, Is.EqualTo(Town));

        // A position set during the visit has to win over the remembered one, so closing the guide
        // must leave the camera at Elsewhere.
        if (choosesAnother) CameraScript.Instance.SetPosition(Elsewhere);
        guide.Close();
        game.Settle();
        game.Host.Run(1);
        Assert.That(Place, Is.EqualTo(choosesAnother ? Elsewhere : Home));
    }

    [Test]
    public void AClickOnTheWayBackOnlyDelaysIt()
    {
        using var game = new OpenInterface();
        CameraRig.Build(Home);
        var guide = OpenInterface.Sheet<Guide>();
        // The press comes 1, 4, 7 and so on up to 28 frames after the guide has vanished, which
        // tries ten different moments of the way back.
        for (var frames = 1; frames < 30; frames += 3)
        {
            guide.Show();
            game.Settle();
            game.Host.Run(1.1f);
            guide.Close();
            game.Host.Until(() => !guide.IsVisible);
            game.Host.Frame(frames);
            game.Host.Press(Vector2.One);
            game.Host.Frame();
            // Read one frame after the press. The view must stay exactly here for 2.5 seconds
            // while the finger is down, and the same time after the release must be enough to
            // reach Home.
            var held = Place;
            game.Host.Run(2.5f);
            Assert.That(Place, Is.EqualTo(held), $"held after {frames} frames");
            game.Host.Release();
            game.Host.Run(2.5f);
            Assert.That(Place, Is.EqualTo(Home), $"after {frames} frames");
        }
    }

    /// <summary>It may only have closed a screen, and he aims at the same place again.</summary>
    [Test]
    public void WhatAClickHasBroughtIntoViewStaysThere()
    {
        using var game = new OpenInterface();
        CameraRig.Build(Home);
        // This visit names no dialog, so there is nothing whose closing could end it, and the
        // camera must still be at Town after four seconds.
        PlayerView.Instance.Visit(new CameraEffect { Target = Town });
        game.Host.Run(4);
        Assert.That(Place, Is.EqualTo(Town));
    }

    [Test]
    public void WhoLeavesDuringAVisitFindsHisOwnViewTheNextTime()
    {
        using var game = new OpenInterface();
        CameraRig.Build(Home).Init();
        OpenInterface.Sheet<Guide>().Show();
        game.Settle();
        game.Host.Run(1.1f);
        // By now the camera stands over Town, yet the position found in the preferences after the
        // pause must be Home.
        GameLoop.SetPaused(true);
        Assert.That(PrefsHelper.Get<CameraPosition>(CameraScript.SavedCamPosKey, null)!.Position, Is.EqualTo(Home));
    }

    /// <summary>From the nearest view a far town lies behind the lens, or so far up that the ground there is foreshortened.</summary>
    [Test]
    public void APlaceThatTheViewWaitsToShowIsSeenThen([Values(0, 0.3f, 1)] float zoom)
    {
        using var game = new OpenInterface();
        var rig = CameraRig.Build(Home);
        rig.Init();
        new SceneObject("ground") { Layer = Layers.Terrain }.Add<BoxCollider>().Size = new(4000, 0.02f, 4000);
        // The places lie about 300 to 510 units from Home on different sides, so turning the view
        // one way cannot serve them all.
        foreach (var place in (Vector3[])[new(120, 0, 160), new(500, 0, 850), new(840, 0, 500), new(520, 0, 200)])
        {
            // Zoom and position are set anew for each place, or the view left by the last one
            // would decide the next result.
            rig.SetZoomRelative(zoom);
            rig.SetPosition(Home);
            game.Host.Run(3);
            PlayerView.Instance.GoWhenCalm(place);
            game.Host.Run(4);
            Assert.That(rig.IsInSight(place), $"{place}");
        }
    }

    private sealed class Guide : UIDialog<Guide>
    {
        protected override void OnShowStart(bool visualize)
        {
            PlayerView.Current?.Visit(Town, this);
            base.OnShowStart(visualize);
        }
    }
}
