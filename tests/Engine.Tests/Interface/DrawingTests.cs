/*
 * Checks the corners that a canvas hands over for drawing: their places, colours and grey, and
 * whether there are any at all. TestCanvas.Draw returns them in pixels, four for each piece. Most
 * tests need no real picture, as any sprite name will do. Panels replaces the source of pictures
 * where borders or a late picture matter, and Greying is the smallest possible modifier.
 */
using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Pictures;

namespace Engine.Tests.Interface;

public class DrawingTests
{
    // a picture of 200 by 200 units is 100 by 100 pixels here
    [TestCase(FillMethod.FromLeft, 0.25f, 0, 25, 0, 100)]
    [TestCase(FillMethod.FromRight, 0.25f, 75, 100, 0, 100)]
    [TestCase(FillMethod.FromBottom, 0.25f, 0, 100, 0, 25)]
    [TestCase(FillMethod.FromTop, 0.25f, 0, 100, 75, 100)]
    [TestCase(FillMethod.Clockwise, 0.25f, 50, 100, 50, 100)]
    [TestCase(FillMethod.CounterClockwise, 0.25f, 0, 50, 50, 100)]
    [TestCase(FillMethod.Clockwise, 0.75f, 0, 100, 0, 100)]
    public void APictureIsFilledBitByBit(FillMethod method, float fill, float left, float right, float bottom, float top)
    {
        using var canvas = new TestCanvas();
        var image = canvas.Add<Image>("picture", Vector2.Zero, new(200, 200));
        (image.Sprite, image.FillMethod, image.Fill) = (new("any"), method, fill);

        var corners = canvas.Draw();

        // The picture is 100 pixels wide around 480, 270, so its lower left corner is 430, 220.
        Assert.That(
            (corners.Min(corner => corner.X) - 430, corners.Max(corner => corner.X) - 430, corners.Min(corner => corner.Y) - 220, corners.Max(corner => corner.Y) - 220),
            Is.EqualTo((left, right, bottom, top)));
        // Three quarters of a round fill touch all four sides like a full picture does, so the
        // limits above can't tell them apart. The area can: 7500 instead of 10000.
        Assert.That(Area(corners), Is.EqualTo(10000 * fill).Within(1));
    }

    [Test]
    public void ColoursAreMultipliedByAllAlphas()
    {
        using var canvas = new TestCanvas();
        var group = canvas.Add<UiGroup>("group", Vector2.Zero, new(200, 200));
        var image = canvas.Add<Image>("picture", Vector2.Zero, new(200, 200), group.Object);
        (image.Sprite, image.Color, group.Alpha) = (new("any"), new Color(1, 0.5f, 0, 0.5f), 0.5f);
        // Both alphas together make 0.25, and the colour is multiplied by it as well: 255 * 0.25
        // is 64 for red and alpha, and half of that is 32 for green.
        Assert.That(canvas.Draw()[0].Tint, Is.EqualTo(new Color32(64, 32, 0, 64)));

        group.Alpha = 0;
        // What can't be seen leaves no corners behind, not even transparent ones.
        Assert.That(canvas.Draw(), Is.Empty);
    }

    [Test]
    public void PanelsKeepTheirCorners()
    {
        using var canvas = new TestCanvas();
        UiBackend.Pictures = new Panels();
        canvas.Add<Image>("panel", Vector2.Zero, new(400, 100)).Sprite = new("panel");

        var corners = canvas.Draw();

        // The panel covers 380 to 580. The shadow adds 5 on both sides, and the borders of 20 are
        // measured from the edge of the shadow, so they end 15 inside the panel.
        Assert.That(corners.Select(corner => corner.X).Distinct().Order(), Is.EqualTo(new[] { 380 - 5f, 380 + 15, 580 - 15, 580 + 5 }));
    }

    [Test]
    public void AModifierGreysAnImage()
    {
        using var canvas = new TestCanvas();
        var image = canvas.Add<Image>("picture", Vector2.Zero, new(200, 200));
        image.Sprite = new("any");
        // Drawn once before, so that adding the modifier has to change a picture that is already
        // there.
        canvas.Draw();
        var grey = image.Object.Add<Greying>();
        Assert.That(canvas.Draw().Select(corner => corner.Grey), Is.All.EqualTo(255));
        Assert.That(canvas.Drawn.Runs[0].IsPlain, Is.False);

        grey.Enabled = false;
        Assert.That(canvas.Draw().Select(corner => corner.Grey), Is.All.Zero);
    }

    [Test]
    public void WhatIsStillBeingMadeAppearsWhenItIsReady()
    {
        using var canvas = new TestCanvas();
        var pictures = new Panels { IsReady = false };
        UiBackend.Pictures = pictures;
        canvas.Add<Image>("panel", Vector2.Zero, new(400, 100)).Sprite = new("panel");
        Assert.That(canvas.Draw(), Is.Empty);

        // Nothing tells the image about this, and Generation stays 0, so it has to ask again by
        // itself.
        pictures.IsReady = true;
        Assert.That(canvas.Draw(), Is.Not.Empty);
    }

    /// <summary>The area of all pieces together.</summary>
    private static float Area(IReadOnlyList<DrawnVertex> corners)
    {
        float area = 0;
        for (var i = 0; i < corners.Count; i++)
        {
            // The corners come in fours, and the last of each four is joined to its first: 3 to 0,
            // 7 to 4.
            DrawnVertex a = corners[i], b = corners[i % 4 == 3 ? i - 3 : i + 1];
            area += (b.X * a.Y - a.X * b.Y) / 2;
        }
        // The sign of the sum depends on the direction in which the corners run, which doesn't
        // matter here.
        return MathF.Abs(area);
    }

    private sealed class Greying : MeshModifier
    {
        public override void Modify(QuadMesh mesh)
        {
            // The corners are taken by reference, so the change lands in the mesh itself and not
            // in a copy.
            foreach (ref var corner in mesh.Vertices) corner.Grey = 255;
        }
    }

    /// <summary>With a shadow of 5 and borders of 20.</summary>
    private sealed class Panels : IPictures
    {
        public bool IsReady { get; set; } = true;
        public int Generation => 0;
        public Patch White => default;
        public Vector2 GetSize(Sprite sprite) => new(100, 100);
        public Patch GetGlyph(in GlyphLook look) => default;

        public bool TryGet(Sprite sprite, int width, int height, float scale, out Patch patch)
        {
            // The patch is higher than the panel by the shadow of 5 above and below. Two borders
            // of 20 leave 1 of the 41 in the middle to be stretched.
            patch = new(0, 0, 0, 41, height + 10) { Overhang = new(5), Border = new(20, 20, 0, 0) };
            return IsReady;
        }
    }
}
