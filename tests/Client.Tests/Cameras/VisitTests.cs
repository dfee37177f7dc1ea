using Client.Cameras;
using Client.Interface.Dialogs;
using Client.Tests.Interface;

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
        PlayerView.Instance.Visit(new CameraEffect { Target = Town });
        game.Host.Run(4);
        Assert.That(Place, Is.EqualTo(Town));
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
