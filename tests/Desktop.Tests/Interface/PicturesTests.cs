/*
 * Asks for the dialog's ground at one, two and four times 1480 by 924, so up to 5920 by 3696
 * pixels, and expects a patch that is not empty.
 */
using Desktop.Interface;
using Engine.Running;

namespace Desktop.Tests.Interface;

public class PicturesTests
{
    [TestCase(1)]
    [TestCase(2)]
    [TestCase(4)]
    public void AWideDialogHasItsGroundOnEveryScreen(int scale)
    {
        using var engine = new TestHost();
        // Without a graphics context, the request must get by without drawing calls.
        var pictures = new Pictures(new TexturePages(gl: null!), new Typefaces());

        pictures.TryGet(new("plate/dialog"), 1480 * scale, 924 * scale, scale, out var patch);

        Assert.That(patch.IsEmpty, Is.False);
    }
}
