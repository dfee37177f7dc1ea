/*
 * Checks what lies under a point of a canvas and what a click there reaches, with overlapping
 * pictures, groups, masks, nested canvases and mirrored things. Each test builds a TestCanvas of
 * its own and disposes it at the end. HitAt turns an offset in canvas units from a component into
 * a pixel, and HitAtPixel names the first object that Pointer finds there. One unit is half a
 * pixel here and the middle of the canvas is pixel 480, 270; the numbers in the tests rely on
 * both.
 */
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Tests.Interface;

public class CanvasTests
{
    [Test]
    public void TheTopmostGraphicIsHit()
    {
        using var canvas = new TestCanvas();
        var below = canvas.Add<Image>("below", Vector2.Zero, new(200, 200));
        var above = canvas.Add<Image>("above", new(50, 0), new(200, 200));

        // From the middle, the lower picture reaches from -100 to 100 and the upper one from -50
        // to 150, so 40 lies on both and -80 on the lower one alone.
        Assert.That(HitAt(below, 40), Is.EqualTo("above"));
        Assert.That(HitAt(below, -80), Is.EqualTo("below"));

        above.TakesHits = false;
        Assert.That(HitAt(below, 40), Is.EqualTo("below"));

        below.Object.ToFront();
        above.TakesHits = true;
        Assert.That(HitAt(below, 40), Is.EqualTo("below"));
    }

    [TestCase(false, true, "behind")]
    [TestCase(true, false, "inside")]
    public void AGroupHidesItsBranchFromHitsOrOnlySwitchesItsControlsOff(bool blocksHits, bool interactable, string hit)
    {
        using var canvas = new TestCanvas();
        canvas.Add<Image>("behind", Vector2.Zero, new(200, 200));
        var group = canvas.Add<UiGroup>("group", Vector2.Zero, new(200, 200));
        var inside = canvas.Add<Image>("inside", Vector2.Zero, new(200, 200), group.Object);
        var button = inside.Object.Add<Button>();
        var clicks = 0;
        button.Clicked.Add(() => clicks++);

        (group.BlocksHits, group.Interactable) = (blocksHits, interactable);
        canvas.Click(inside);

        // A group that doesn't block lets the click through to the picture behind, so the button
        // stays at rest. One that blocks but isn't interactable still takes the hit, and its
        // button is off.
        Assert.That(HitAt(inside, 0), Is.EqualTo(hit));
        Assert.That(clicks, Is.Zero);
        Assert.That(button.State, Is.EqualTo(interactable ? ControlState.Rest : ControlState.Off));
    }

    [Test]
    public void AMaskCutsDrawingAndHits()
    {
        using var canvas = new TestCanvas();
        var window = canvas.Add<RectMask>("window", Vector2.Zero, new(100, 100));
        var picture = canvas.Add<Image>("picture", new(50, 0), new(100, 100), window.Object);
        picture.Sprite = new("any");

        // The window ends at 50 and the picture reaches from 0 to 100, so 70 is on the picture but
        // outside the window. 50 units are the 25 pixels expected below.
        Assert.That(HitAt(window, 30), Is.EqualTo("picture"));
        Assert.That(HitAt(window, 70), Is.Null);
        var drawn = canvas.Draw();
        Assert.That(drawn.Max(corner => corner.X), Is.EqualTo(480 + 25).Within(0.01));
        Assert.That(drawn.Max(corner => corner.U), Is.EqualTo(50).Within(0.01), "half of the picture");
    }

    [Test]
    public void ANestedCanvasWorksWhileTheOuterReceiverIsOff()
    {
        using var canvas = new TestCanvas();
        var first = AddButton("first", 0);
        var second = AddButton("second", 10);
        var third = AddButton("third", 20);
        var clicks = new List<string>();
        foreach (var button in new[] { first, second, third }) button.Clicked.Add(() => clicks.Add(button.Object.Name));

        // The buttons overlap: the middle of the second also lies under the third. With a receiver
        // and a canvas of its own the second is still found there, while the other two belong to
        // the receiver that is switched off.
        second.Object.Add<HitReceiver>();
        second.Object.Add<UiCanvas>();
        canvas.Root.Get<HitReceiver>()!.Enabled = false;
        canvas.Frame();
        canvas.Click(second);
        // At -20 there is nothing but the first button, whose receiver is off, so this click must
        // add nothing.
        canvas.Click(TestCanvas.PixelOf(first, -20));
        Assert.That(clicks, Is.EqualTo(new[] { "second" }));

        // it's still drawn between the two others
        var places = canvas.Draw().Chunk(4).Select(corners => corners[0].X).ToList();
        Assert.That(places, Is.Ordered.And.Count.EqualTo(3));

        second.Object.Get<UiCanvas>()!.Destroy();
        canvas.Root.Get<HitReceiver>()!.Enabled = true;
        // or it would pass for the second half of a double click on the other one
        canvas.Host.Run(1);
        canvas.Click(third);
        Assert.That(clicks[^1], Is.EqualTo("third"));

        Button AddButton(string name, float x)
        {
            var image = canvas.Add<Image>(name, new(x, 0), new(50, 50));
            image.Sprite = new("any");
            return image.Object.Add<Button>();
        }
    }

    [Test]
    public void APressAgainKeepsTheSelectionAndOneOnNothingEndsIt()
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Image>("button", Vector2.Zero, new(50, 50)).Object.Add<Button>();
        var tooltip = canvas.Add<Image>("tooltip", new(0, 100), new(100, 50));
        var inside = canvas.Add<Image>("inside", Vector2.Zero, new(20, 20), tooltip.Object).Object.Add<Button>();
        var clicks = 0;
        button.Clicked.Add(() => clicks++);

        canvas.Click(button);
        canvas.Click(button);
        // The second click on the selected button neither clears the selection nor gets lost.
        Assert.That((Selection.Current, clicks), Is.EqualTo((button.Object, 2)));

        canvas.Click(inside);
        Assert.That(Selection.Current!.Parent, Is.EqualTo(tooltip.Object));

        // Nothing lies in this corner of the screen. The selection ends with the press, before the
        // release.
        canvas.Press(new Vector2(5, 5));
        Assert.That(Selection.Current, Is.Null);
        canvas.Release();
    }

    [Test]
    public void MirroredAndShrunkThingsAreHitWhereTheyAreSeen()
    {
        using var canvas = new TestCanvas();
        var image = canvas.Add<Image>("image", Vector2.Zero, new(100, 100));
        image.Rect.Pivot = Vector2.Zero;
        image.Rect.AnchoredPosition = Vector2.Zero;
        Assert.That(HitAt(image, 50, 50), Is.EqualTo("image"));

        // The pivot is the lower left corner and lies in the middle of the canvas. Mirroring turns
        // the picture over to the left of it, so the hit moves from 25 pixels right to 25 pixels
        // left.
        image.Object.LocalScale = new(-1, 1, 1);
        Assert.That(HitAtPixel(480 - 25, 270 + 25), Is.EqualTo("image"));
        Assert.That(HitAtPixel(480 + 25, 270 + 25), Is.Null);

        image.Object.LocalScale = Vector3.One;
        image.Object.LocalRotation = Quaternion.Euler(0, 180, 0);
        Assert.That(HitAtPixel(480 - 25, 270 + 25), Is.EqualTo("image"));

        // Without any width there is nothing to hit, not even on the line where the picture
        // stands.
        image.Object.LocalScale = new(0, 1, 1);
        Assert.That(HitAtPixel(480, 270 + 25), Is.Null);
    }

    private static string? HitAt(Component target, float x, float y = 0) => HitAtPixel(TestCanvas.PixelOf(target, x, y).X, TestCanvas.PixelOf(target, x, y).Y);

    /// <summary>
    /// Where nothing is hit, the default entry has no object and the result is null.
    /// </summary>
    private static string? HitAtPixel(float x, float y) => Pointer.RaycastAll(new(x, y)).FirstOrDefault().Object?.Name;
}
