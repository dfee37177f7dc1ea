/*
 * Checks how a label measures, breaks, shrinks, colours and orders its text. PlainTypesetter gives
 * letters a fixed size, so expected widths and heights can be counted by hand: 10 for a letter and
 * 25 for a line at Size. Some tests ask the label itself, others look at the corners that
 * canvas.Draw returns, four for each letter, or at canvas.ReadText, which gives the letters from
 * left to right without plain spaces and with a bar between lines. CountingTypesetter measures how
 * much text is shaped anew.
 */
using Engine.Interface;
using Engine.Interface.Typesetting;
using Engine.Pictures;
using Engine.Running;

namespace Engine.Tests.Interface;

public class LabelTests
{
    // the stand-in makes every letter 10 wide and every line 25 high at this size
    private const float Size = 20;

    /// <summary>
    /// Letters at 200% are 20 wide, so "ab" and "c" make 50. At 0.8em two digits take 16 each and
    /// the third 10, together 42. The icon takes 30 before a letter but 26 at the end, where the
    /// gap of 4 is left out. Tags that aren't understood are shown as text:
    /// "&lt;color=nocolour&gt;x" has 17 characters and is 170 wide. Empty text and an empty last
    /// line still have the height of a line.
    /// </summary>
    [TestCase("plain", 50, 25)]
    [TestCase("<b>bold</b>", 40, 25)]
    [TestCase("<size=200%>ab</size>c", 50, 50)]
    [TestCase("<size=10>ab</size>c", 20, 25)]
    [TestCase("one<br>three", 50, 50)]
    [TestCase("one\nthree\n", 50, 75)]
    [TestCase("<mspace=0.8em>12</mspace>3", 42, 25)]
    [TestCase("<color=red>a</color><color=#FF0000>b</color><#FF000080>c</color>", 30, 25)]
    [TestCase("<sprite=1>5", 40, 25)]
    [TestCase("<sprite index=1>5", 40, 25)]
    [TestCase("5<sprite=1>", 36, 25)]
    [TestCase("a <tag> b", 90, 25)]
    [TestCase("<color=nocolour>x", 170, 25)]
    [TestCase("1 < 2", 50, 25)]
    [TestCase("<", 10, 25)]
    [TestCase("", 0, 25)]
    public void TagsDecideAboutTheSize(string text, float width, float height)
    {
        using var canvas = new TestCanvas();
        InlineSprites.Register(1, new("coin"));
        var label = canvas.Add<Label>("label", Vector2.Zero, new(500, 100));
        // The sizes have to be right for a label that isn't shown, too.
        label.Object.SetActive(false);
        (label.FontSize, label.Text) = (Size, text);

        Assert.That((label.PreferredWidth, label.PreferredHeight), Is.EqualTo((width, height)));
    }

    [Test]
    public void WhatPlayersWriteIsShownLetterByLetter()
    {
        using var canvas = new TestCanvas();
        InlineSprites.Register(1, new("coin"));
        var name = canvas.Add<Label>("name", Vector2.Zero, new(500, 100));
        (name.FontSize, name.ReadsTags, name.Text) = (Size, false, "<size=500%>me");
        var price = canvas.Add<Label>("price", Vector2.Zero, new(500, 100));
        (price.FontSize, price.Text) = (Size, "<sprite=1>5");

        // The tag has 11 characters and "me" has 2, all of them shown. In the other label the icon
        // counts as one character.
        Assert.That((name.CharacterCount, name.PreferredWidth), Is.EqualTo((13, 130f)));
        Assert.That(price.CharacterCount, Is.EqualTo(2));
        Assert.That(canvas.Draw(), Has.Count.EqualTo(4 * (13 + 2)));
    }

    [TestCase("aaa bbb ccc", 70, "aaabbb|ccc")]
    [TestCase("aaa bbb ccc", 110, "aaabbbccc")]
    [TestCase("abcdefgh", 30, "abc|def|gh")]
    [TestCase("well-known", 60, "well-|known")]
    [TestCase("牛乳は、おいしい", 30, "牛乳|は、お|いしい")]
    [TestCase("品物と交換できます。", 80, "品物と|交換できます。", Description = "no lone ending")]
    [TestCase("空欄では絞り込みません", 80, "空欄では|絞り込みません", Description = "no break inside a verb")]
    [TestCase("報酬やお札が届く", 50, "報酬や|お札が届く")]
    [TestCase("グリフォンリーグ", 70, "グリフォン|リーグ")]
    [TestCase("注文を32件も完了する", 50, "注文を|32件も|完了する", Description = "a number keeps its counter")]
    [TestCase("小さな赤い町の駅", 40, "小さな赤|い町の駅", Description = "phrases don't cost a line")]
    [TestCase("12\u00A0345 kg", 60, "12\u00A0345|kg")]
    public void LinesBreakWhereTheyMay(string text, float width, string expected)
    {
        using var canvas = new TestCanvas();
        var label = canvas.Add<Label>("label", Vector2.Zero, new(width, 100));
        (label.FontSize, label.Wraps, label.Text) = (Size, true, text);
        Assert.That(canvas.ReadText(), Is.EqualTo(expected));
    }

    /// <summary>
    /// Two lines of 25 are higher than the box of 40. Truncate keeps the first line with its 4
    /// letters, and Ellipsis also draws 4 characters, as the line is full with them.
    /// </summary>
    [TestCase(Overflow.Visible, 8, 2)]
    [TestCase(Overflow.Truncate, 4, 1)]
    [TestCase(Overflow.Ellipsis, 4, 1)]
    [TestCase(Overflow.Shrink, 8, 2)]
    public void TextThatDoesNotFitIsCutOrShrunk(Overflow overflow, int letters, int lines)
    {
        using var canvas = new TestCanvas();
        var label = canvas.Add<Label>("label", Vector2.Zero, new(40, 40));
        (label.FontSize, label.Wraps, label.Overflow, label.Text) = (Size, true, overflow, "aaaa bbbb");

        var drawn = canvas.Draw();
        Assert.That(drawn, Has.Count.EqualTo(4 * letters));
        // Every line has an upper and a lower edge.
        Assert.That(drawn.Select(corner => corner.Y).Distinct().Count(), Is.EqualTo(2 * lines));
        // The box of 40 units is 20 pixels high.
        if (overflow == Overflow.Shrink) Assert.That(drawn.Max(corner => corner.Y) - drawn.Min(corner => corner.Y), Is.LessThanOrEqualTo(20));
    }

    /// <summary>
    /// Six letters need 60 of the 50 there are, so they shrink to about 0.8. Text that doesn't read
    /// tags keeps its size and the long word is broken instead. Five letters fit as they are.
    /// </summary>
    [TestCase("aaaaaa bb", true, 0.8f)]
    [TestCase("aaaaaa bb", false, 1)]
    [TestCase("aaaaa bb", true, 1)]
    public void AWordOfTheGameShrinksBeforeItBreaks(string text, bool isOfTheGame, float expected)
    {
        using var canvas = new TestCanvas();
        var label = canvas.Add<Label>("label", Vector2.Zero, new(50, 100));
        (label.FontSize, label.Wraps, label.Overflow, label.ReadsTags, label.Text) = (Size, true, Overflow.Shrink, isOfTheGame, text);

        Assert.That(label.ShownScale, Is.EqualTo(expected).Within(0.05f));
    }

    // half as large as the screen for which sizes are given, then as large
    [TestCase(500, 960, Overflow.Visible, 1.25f)]
    [TestCase(500, 1920, Overflow.Visible, 1)]
    [TestCase(44, 960, Overflow.Shrink, 1.1f)]
    [TestCase(30, 960, Overflow.Shrink, 0.75f)]
    [TestCase(30, 960, Overflow.Ellipsis, 1)]
    public void SmallLettersResistInASmallWindow(float width, float window, Overflow overflow, float expected)
    {
        using var canvas = new TestCanvas();
        canvas.Root.Get<UiCanvas>()!.ReadableSize = 13;
        var label = canvas.Add<Label>("label", Vector2.Zero, new(width, 100));
        (label.FontSize, label.Overflow, label.Text) = (Size, overflow, "aaaa");
        // The label is laid out before the window changes, so the new size has to reach one that
        // is already finished.
        canvas.Frame();

        Screen.Size = new(window, window);
        canvas.Frame();

        // The text is 40 wide. In the small window it grows to 1.25 where there is room, but
        // Shrink keeps it within the box: 44 / 40 is 1.1 and 30 / 40 is 0.75. With Ellipsis it
        // doesn't grow in a box that is too narrow already.
        Assert.That(label.ShownScale, Is.EqualTo(expected).Within(0.04f));
    }

    [Test]
    public void LinksAreFoundUnderThePointer()
    {
        using var canvas = new TestCanvas();
        var label = canvas.Add<Label>("label", Vector2.Zero, new(200, 50));
        (label.FontSize, label.Text) = (Size, "see <link=\"a\">this</link>\nor <link=b>that</link>");

        // Tags don't count for the places but the line break does: "see this" has 8 characters,
        // the break is the ninth, and "or " puts the second link at 12.
        Assert.That(label.Links, Is.EqualTo(new TextLink[] { new("a", 4, 4), new("b", 12, 4) }));
        // The text begins at -100 and letters are 10 wide, so 45 is on the fifth letter, which
        // belongs to a link in both lines. 15 is on the second letter of "see", where there is no
        // link and the answer is -1.
        Assert.That(label.FindLink(TestCanvas.PixelOf(label, -100 + 45, 12)), Is.Zero);
        Assert.That(label.FindLink(TestCanvas.PixelOf(label, -100 + 45, -12)), Is.EqualTo(1));
        Assert.That(label.FindLink(TestCanvas.PixelOf(label, -100 + 15, 12)), Is.EqualTo(-1));

        label.SetColor(4, 4, Color.Black);
        Assert.That(canvas.Draw().Count(corner => corner.Tint.R == 0), Is.EqualTo(4 * 4));
    }

    [Test]
    public void AGrowingLogCostsOnlyItsNewLine()
    {
        using var canvas = new TestCanvas();
        var shaped = new CountingTypesetter();
        UiBackend.Typesetter = shaped;
        var lines = Enumerable.Range(0, 1000).Select(i => $"<#FF6666>line {i}</color>").ToList();
        var label = canvas.Add<Label>("log", Vector2.Zero, new(500, 500));
        label.Text = string.Join('\n', lines);
        // Asking for the height makes the label shape all its text, so that the counter can start
        // from zero afterwards.
        var height = label.PreferredHeight;
        shaped.Letters = 0;

        lines.RemoveAt(0);
        lines.Add("<#FF6666>news</color>");
        label.Text = string.Join('\n', lines);

        // All lines have moved up by one, so shaped lines must be found again by their content and
        // not by their number. What is left are the 4 letters of "news".
        Assert.That((label.PreferredHeight, shaped.Letters), Is.EqualTo((height, 4)));
    }

    /// <summary>
    /// The expected text is what the eye meets from left to right. Hebrew is turned round, while
    /// Latin words and the number 12 keep their order. Editors may turn the Hebrew in these strings
    /// round once more when showing them.
    /// </summary>
    [TestCase("abc אבג def", "abcגבאdef")]
    [TestCase("אבג 12 דה", "הד12גבא")]
    [TestCase("שלום (abc)", ")abc(םולש", Description = "a font would mirror the brackets")]
    public void ScriptsRunTheirOwnWay(string text, string seen)
    {
        using var canvas = new TestCanvas();
        canvas.Add<Label>("label", Vector2.Zero, new(500, 100)).Text = text;
        Assert.That(canvas.ReadText(), Is.EqualTo(seen));
    }

    [Test]
    public void AListenerMayChangeTheTextsSizeBeforeItIsDrawn()
    {
        using var canvas = new TestCanvas();
        var column = canvas.Add<ColumnLayout>("column", Vector2.Zero, new(100, 500));
        var label = canvas.Add<Label>("label", Vector2.Zero, new(100, 10), column.Object);
        var element = label.Object.Add<LayoutElement>();
        (label.FontSize, label.Wraps) = (Size, true);
        // Two words of 4 letters fit into 100, so six words make 3 lines and the listener asks for
        // 60 instead of their 75. With -1 the element has no wish of its own, and the label's 25
        // count again.
        label.BeforeDrawing.Add(() => element.PreferredHeight = label.LineCount > 2 ? 60 : -1);

        label.Text = "aaaa aaaa aaaa aaaa aaaa aaaa";
        canvas.Frame();
        // One frame is enough: the height set by the listener is applied before that frame ends.
        Assert.That(label.Rect.Height, Is.EqualTo(60));

        label.Text = "aaaa";
        canvas.Frame();
        Assert.That(label.Rect.Height, Is.EqualTo(25));
    }

    /// <summary>
    /// The answer keeps the order of first appearance, leaves out the repeated character, and
    /// doesn't name the letters a and b.
    /// </summary>
    [Test]
    public void MissingCharactersAreNamedOnce() =>
        Assert.That(new Font("any").FindMissing("a\uE001b\uE001\uE000").Select(rune => rune.Value), Is.EqualTo(new[] { 0xE001, 0xE000 }));

    private sealed class CountingTypesetter : ITypesetter
    {
        private readonly PlainTypesetter _plain = new();

        public int Letters { get; set; }
        public (float Ascent, float Descent) GetLineHeight(Font font) => _plain.GetLineHeight(font);
        /// <summary>
        /// Every character counts as present, so no other font is searched and the counter sees the
        /// text itself.
        /// </summary>
        public bool CanShow(Font font, int character, bool searchFallbacks) => true;

        public void Shape(ReadOnlySpan<char> text, in TypeStyle style, bool runsLeft, List<Glyph> glyphs)
        {
            Letters += text.Length;
            _plain.Shape(text, style, runsLeft, glyphs);
        }
    }
}
