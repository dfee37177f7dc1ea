/*
 * Checks that characters without a glyph fall back to the usual face and are logged only once. The
 * test host gathers the log, which is read between the searches.
 */
using Desktop.Interface;
using Engine.Running;

namespace Desktop.Tests.Interface;

public class TypefacesTests
{
    private const int Unassigned = 0x50000; // no font has anything in this plane

    [Test]
    public void LettersThatNoFontHasAreToldOnce()
    {
        using var engine = new TestHost();
        var faces = new Typefaces();
        var own = faces.Find('a', "en", isTitle: false, isBold: false);
        // A left-to-right mark is invisible, so its absence is not worth a message.
        faces.Find('\u200E', "en", isTitle: false, isBold: false);
        Assert.That(engine.Lines, Is.Empty);

        // ToArray runs both searches here, before the log is read. The single line must name the
        // first character.
        var found = new[] { Unassigned, Unassigned + 1 }.Select(character => faces.Find(character, "en", isTitle: false, isBold: false)).ToArray();

        Assert.That(found, Is.All.EqualTo(own));
        Assert.That(engine.Lines.Select(line => line.Text), Has.One.Items.And.All.Contains("U+50000"));
    }
}
