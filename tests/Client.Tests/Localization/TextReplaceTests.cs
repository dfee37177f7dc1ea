/*
 * Checks the change of square-bracket tags into label markup and the filling of named places with
 * values.
 */
using Client.Spare;

namespace Client.Tests.Localization;

public sealed class TextReplaceTests
{
    /// <summary>
    /// The same tag opens and closes in turn, so a third [b] stays open. A colour keeps its # with
    /// six hex digits and loses it otherwise, as yellow and FF000080 show. Unknown or unfinished
    /// tags stay as text.
    /// </summary>
    [TestCase("", "")]
    [TestCase("Off we go", "Off we go")]
    [TestCase("[b]a[b] c [b]d[b]", "<b>a</b> c <b>d</b>")]
    [TestCase("[b]a[b][b]c", "<b>a</b><b>c")]
    [TestCase("[b][i]a[i][u][s]c[s][u][b]", "<b><i>a</i><u><s>c</s></u></b>")]
    [TestCase("a[br]b", "a<br>b")]
    [TestCase("[color#FF0000]red[color]!", "<color=#FF0000>red</color>!")]
    [TestCase("[color#ff8800]", "<color=#ff8800>")]
    [TestCase("[color#yellow]", "<color=yellow>")]
    [TestCase("[color#FF000080]", "<color=FF000080>")]
    [TestCase("[sprite#12] 5", "<sprite=12> 5")]
    [TestCase("[x] [bold] [bro] ] [", "[x] [bold] [bro] ] [")]
    [TestCase("[color red] [sprite#1", "[color red] [sprite#1")]
    public void TagsOfTranslatorsBecomeTagsOfLabels(string text, string expected) => Assert.That(TextReplace.ProcessFormatTags(text), Is.EqualTo(expected));

    /// <summary>
    /// The value for WHO brings in [TOWN], which the next pair then fills; [x] has no value and
    /// stays.
    /// </summary>
    [Test]
    public void LaterValuesFillEarlierOnes() =>
        Assert.That(TextReplace.ProcessDynamicText("[WHO], [WHO] and [x]", [new("WHO", "Amy of [TOWN]"), new("TOWN", "Merribrook")]),
            Is.EqualTo("Amy of Merribrook, Amy of Merribrook and [x]"));
}
