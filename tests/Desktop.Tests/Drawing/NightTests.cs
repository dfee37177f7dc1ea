/*
 * Checks how the hour decides the lamp level and whether a lorry lights the road in front of it.
 * Each case makes an hour current through Daylight; the lorry test then draws one picture in the
 * inherited studio and compares two places in it.
 */
using Art.Models;
using Engine.Drawing;
using Engine.Scenes;

namespace Desktop.Tests.Drawing;

public class NightTests : PictureTest
{
    [TestCase(12, 0)]
    [TestCase(19.5f, 0.8f)]
    [TestCase(23, 1)]
    [TestCase(6, 0.6f)]
    public void TheDarkerItIsTheMoreLampsAreLit(float hour, float lamps)
    {
        Daylight.At(hour).Show();
        Assert.That(Daylight.Current.Lamps, Is.EqualTo(lamps).Within(0.03f));
    }

    [TestCase(12, false)]
    [TestCase(18.2f, false)]
    [TestCase(22, true)]
    public void ALorryLightsTheRoadAhead(float hour, bool isLit)
    {
        Daylight.At(hour).Show();
        Lay(Vector3.Zero, 60, new(0.4f, 0.4f, 0.4f));
        var model = ModelBook.Find("lorry")!;
        model.Get(1);
        // Polls every 10 ms for up to 30 seconds, so that no picture is taken while the model is
        // still waiting.
        Assert.That(() => model.IsWaiting, Is.False.After(30_000, 10));
        new SceneObject("lorry").Add<ModelRenderer>().Model = model;

        using var picture = Draw();

        var (ahead, behind) = (ColorAt(picture, new(0.9f, 0, 6)), ColorAt(picture, new(0.9f, 0, -8)));
        // Daylight falls on both places alike, so by day their reds differ by 3 at most; at 22 the
        // place ahead must be more than 40 brighter.
        Assert.That(ahead.Red - behind.Red, isLit ? Is.GreaterThan(40) : Is.InRange(-3, 3));
    }
}
