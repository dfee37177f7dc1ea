/*
 * Compares real pictures with what the scene says: positions against rays, stacked flat layers,
 * the grey filter, shadows and upright sprites. Each test lays its objects, draws through the
 * inherited studio and reads single places back with ColorAt. Most colors are judged by IsMostly,
 * which allows for shading. Some tests change the camera or a mesh between two pictures, so the
 * order of those steps matters.
 */
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using SkiaSharp;

namespace Desktop.Tests.Drawing;

public class WorldPictureTests : PictureTest
{
    private static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    [Test]
    public void WhatIsDrawnSomewhereIsHitThere()
    {
        var right = Lay(new(8, 0, 3), 4, Red);
        // The collider takes the very mesh that is drawn, so the ray and the picture are about the
        // same shape.
        right.Object.Add<MeshCollider>().Mesh = right.Mesh;

        using var picture = Draw();

        var pixel = Camera.WorldToScreen(new(8, 0, 3));
        // The middle of the 320 by 180 picture is at 160, 90.
        Assert.That(pixel.X, Is.GreaterThan(160), "+x is to the right");
        Assert.That(pixel.Y, Is.GreaterThan(90), "+z is up the picture");
        Assert.That(IsMostly(ColorAt(picture, new(8, 0, 3)), Red));
        Assert.That(Rays.Cast(Camera.ScreenToRay(pixel), out var hit) && hit.Collider.Object == right.Object);
        // The mirrored place must stay empty, or a picture flipped from left to right would go
        // unnoticed.
        Assert.That(IsMostly(ColorAt(picture, new(-8, 0, 3)), Red), Is.False);
    }

    // roads lie at heights of 0.001, 0.002 and so on; the highest must win everywhere, also from as far as the camera goes
    [TestCase(60, Surface.Solid)]
    [TestCase(600, Surface.Solid)]
    [TestCase(60, Surface.Layer)]
    [TestCase(600, Surface.Layer)]
    public void FlatLayersStayApart(float height, Surface surface)
    {
        (Camera.FieldOfView, Camera.Near, Camera.Far) = (20, 0.3f, 860);
        Camera.Object.Rotation = Quaternion.Euler(47, 17, 0);
        // Steps back from the middle along the line of sight, so the middle stays in the center of
        // the picture at a distance of height, whatever the rotation.
        Camera.Object.Position = Camera.Object.Forward * -height + new Vector3(400, 0, 500);
        var middle = new Vector3(400, 0, 500);
        Lay(middle, height, Blue);
        // Only the topmost sheet is green, so a layer that wrongly wins shows as red. The side
        // grows with the distance, 12 at 60 and 120 at 600, which keeps the sheets equally large
        // in the picture.
        for (var i = 1; i <= 4; i++) Lay(middle + new Vector3(0, i * 0.001f, 0), height * 0.2f, i == 4 ? Green : Red, surface);

        using var picture = Draw();

        // Samples 19 by 19 places out to 9% of height from the middle, just inside the sheets'
        // edge at 10%: 5.4 of 6 when height is 60.
        for (var x = -9; x <= 9; x++)
            for (var z = -9; z <= 9; z++)
                Assert.That(IsMostly(ColorAt(picture, middle + new Vector3(x, 0, z) * (height * 0.01f)), Green), $"{x}, {z}");
    }

    [Test]
    public void WhoeverIsLeftOutStaysInColorWhileTheWorldTurnsGrey()
    {
        var chosen = Lay(new(-6, 0, 0), 4, Red);
        Lay(new(6, 0, 0), 4, Red);
        var block = new MaterialValues();
        chosen.Values.Set(Shading.Color, new Color(1, 1, 1));
        // Reading the present values first keeps the color set above in the block when it is
        // written back with the switch.
        chosen.GetValues(block);
        block.Set("_GrayoutSwitch", 0);
        chosen.SetValues(block);
        // The filter is on for the whole world; only the chosen square carries a switch of its own
        // that is 0.
        Shading.Globals.Set("_GrayoutFilter", 1);

        using var picture = Draw();

        Assert.That(IsMostly(ColorAt(picture, new(-6, 0, 0)), Red));
        var grey = ColorAt(picture, new(6, 0, 0));
        // In grey, red and green are nearly equal, while an unfiltered red square would show them
        // far apart.
        Assert.That(Math.Abs(grey.Red - grey.Green), Is.LessThan(20));

        // another value written through the same kind of block leaves the switch alone
        chosen.GetValues(block);
        block.Set("_FacilityAnimation", 0);
        chosen.SetValues(block);
        Assert.That(chosen.Values.GetFloat("_GrayoutSwitch", 1), Is.Zero);
    }

    [Test]
    public void AThingThrowsItsShadowAndFollowsItsMesh()
    {
        Lay(default, 60, new(1, 1, 1));
        var roof = Lay(new(0, 6, 0), 6, Green);
        // Follows the sun's direction backwards until it has dropped by 6, the roof's height, to
        // learn how far sideways the shadow falls. A sun at (0.6, 0.8, 0) would move it by -0.6 *
        // 6 / 0.8 = -4.5 along x.
        var shade = new Vector3(0, 0, 0) - Daylight.Day.Sun * (6 / Daylight.Day.Sun.Y);
        // a lone sheet is too thin for a shadow: give it a wall
        roof.Mesh = Box();

        Camera.Object.Position = new(0, 80, 0);
        using var shaded = Draw();
        // Empties the mesh in place instead of assigning another, so the renderer has to notice
        // the change itself. The second picture then shows the same ground without a shadow.
        roof.Mesh!.Triangles = [];
        using var empty = Draw();

        Assert.That(ColorAt(shaded, shade).Red, Is.LessThan(ColorAt(empty, shade).Red - 20));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void APictureStandsInTheWorld(bool facesCamera)
    {
        var sign = new SceneObject("sign") { Position = new(5, 0, 0) }.Add<WorldSprite>();
        (sign.Sprite, sign.Color, sign.Size, sign.FacesCamera) = (new Sprite("white"), Green, new(4, 4), facesCamera);

        using var fromAbove = Draw();
        // The place is half a unit off the sign's plane: a sign turned to the camera covers it, an
        // upright one does not.
        Assert.That(IsMostly(ColorAt(fromAbove, new(5, 0, 0.5f)), Green), Is.EqualTo(facesCamera), "it stands upright, so from above only its edge shows");

        // From here the camera looks level along +z, so the sign shows its front in both cases.
        Camera.Object.Position = new(5, 0, -20);
        Camera.Object.Rotation = Quaternion.Identity;
        using var fromBefore = Draw();
        Assert.That(IsMostly(ColorAt(fromBefore, new(5, 1, 0)), Green));
    }

    /// <summary>
    /// The same square as in Lay, with a wall hanging one unit down from its edge at z = -0.5. The
    /// other sides stay open.
    /// </summary>
    private static Mesh Box()
    {
        var mesh = new Mesh
        {
            Vertices = [new(-0.5f, 0, -0.5f), new(-0.5f, 0, 0.5f), new(0.5f, 0, 0.5f), new(0.5f, 0, -0.5f), new(-0.5f, -1, -0.5f), new(0.5f, -1, -0.5f)],
            Triangles = [0, 1, 2, 0, 2, 3, 4, 0, 3, 4, 3, 5],
        };
        mesh.RecalculateNormals();
        return mesh;
    }

    /// <summary>
    /// Works for pure colors: the channel that is exactly 1 in the wanted color is compared with
    /// the stronger of the other two, and anything without red or green at 1 counts as blue. For
    /// red, (130, 60, 20) passes, but (130, 70, 0) fails because 130 is not above 140.
    /// </summary>
    private static bool IsMostly(SKColor seen, Color wanted)
    {
        var (inside, outside) = wanted switch
        {
            { R: 1 } => (seen.Red, Math.Max(seen.Green, seen.Blue)),
            { G: 1 } => (seen.Green, Math.Max(seen.Red, seen.Blue)),
            _ => (seen.Blue, Math.Max(seen.Red, seen.Green)),
        };
        return inside > 120 && inside > outside * 2;
    }
}
