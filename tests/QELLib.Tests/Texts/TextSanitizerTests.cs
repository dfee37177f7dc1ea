/*
 * Checks how text written by players is made fit for display. One test runs it through an input
 * field with a label and reads the field afterwards, the other counts the characters a label
 * shows.
 */
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace QELLib.Tests.Texts;

public class TextSanitizerTests
{
    // no font has the characters of the private area
    [TestCase("Ber\ue000li\ue000n", true, true, "Berlin")]
    [TestCase("  two \r\n words  ", true, true, "two  words")]
    [TestCase("  two\nlines ", false, true, "two\nlines")]
    [TestCase(" \ue001 ", true, false, "  ")]
    [TestCase("\ue001", true, true, "")]
    public void CleansWhatPlayersWrite(string written, bool removeNewLines, bool trim, string expected)
    {
        using var host = new TestHost();
        var place = new SceneObject("field");
        var field = place.Add<TextField>();
        var words = new SceneObject("label", place);
        words.Add<UiRect>();
        field.Label = words.Add<Label>();
        field.IsMultiline = true;
        // Cleaning leaves the spaces around a removed line break, so "two \r\n words" keeps two
        // between its words.
        field.Text = written;

        TextSanitizer.SanitizeInputField(field, searchFallbacks: true, tryAddChar: true, removeNewLines, trim);

        Assert.That(field.Text, Is.EqualTo(expected));
    }

    [Test]
    public void TagsOfPlayersAreOnlyText()
    {
        using var host = new TestHost();
        var label = new SceneObject("label").Add<Label>();
        label.Text = "<b>x</b>";
        var plain = label.CharacterCount;

        // Unescaped, the inner tag would vanish like the outer ones, which is why the plain text
        // counts 1.
        label.Text = $"<b>{TextSanitizer.EscapeTags("<b>x")}</b>";

        Assert.That((plain, label.CharacterCount), Is.EqualTo((1, 5)), "the bracket, its joiner, b, > and x");
    }
}
