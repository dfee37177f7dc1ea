using Engine.Interface;
using Engine.Interface.Typesetting;

namespace Engine.Tests.Interface;

public class LabelTests
{
    // the stand-in makes every letter 10 wide and every line 25 high at this size
    private const float Size = 20;

    [TestCase("plain", 50, 25)]
    [TestCase("<b>bold</b>", 40, 25)]
    [TestCase("<size=200%>ab</size>c", 50, 50)]
    [TestCase("<size=10>ab</size>c", 20, 25)]
    [TestCase("one<br>three", 50, 50)]
    [TestCase("one\nthree\n", 50, 75)]
    [TestCase("<mspace=0.8em>12</mspace>3", 42, 25)]
    [TestCase("<color=red>a</color><color=#FF0000>b</color><#FF000080>c</color>", 30, 25)]
    [TestCase("<sprite=1>5", 36, 25)]
    [TestCase("<sprite index=1>5", 36, 25)]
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

        Assert.That((name.CharacterCount, name.PreferredWidth), Is.EqualTo((13, 130f)));
        Assert.That(price.CharacterCount, Is.EqualTo(2));
        Assert.That(canvas.Draw(), Has.Count.EqualTo(4 * (13 + 2)));
    }

    [TestCase("aaa bbb ccc", 70, "aaa bbb|ccc")]
    [TestCase("aaa bbb ccc", 110, "aaa bbb ccc")]
    [TestCase("abcdefgh", 30, "abc|def|gh")]
    [TestCase("well-known", 60, "well-|known")]
    [TestCase("牛乳は、おいしい", 30, "牛乳|は、お|いしい")]
    [TestCase("12\u00A0345 kg", 60, "12\u00A0345|kg")]
    public void LinesBreakWhereTheyMay(string text, float width, string expected)
    {
        using var canvas = new TestCanvas();
        var block = new TextBlock();
        block.Set(text, new ParagraphStyle(new("any"), Size, true));
        block.Break(width);

        var lines = block.Paragraphs[0].Lines.Select(line => text[line.Start..line.End].TrimEnd());
        Assert.That(string.Join('|', lines), Is.EqualTo(expected));
    }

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
        Assert.That(drawn.Select(corner => corner.Y).Distinct().Count(), Is.EqualTo(2 * lines));
        if (overflow == Overflow.Shrink) Assert.That(drawn.Max(corner => corner.Y) - drawn.Min(corner => corner.Y), Is.LessThanOrEqualTo(20));
    }

    [Test]
    public void LinksAreFoundUnderThePointer()
    {
        using var canvas = new TestCanvas();
        var label = canvas.Add<Label>("label", Vector2.Zero, new(200, 50));
        (label.FontSize, label.Text) = (Size, "see <link=\"a\">this</link>\nor <link=b>that</link>");

        Assert.That(label.Links, Is.EqualTo(new TextLink[] { new("a", 4, 4), new("b", 12, 4) }));
        Assert.That(label.FindLink(TestCanvas.PixelOf(label, -100 + 45, 12)), Is.Zero);
        Assert.That(label.FindLink(TestCanvas.PixelOf(label, -100 + 45, -12)), Is.EqualTo(1));
        Assert.That(label.FindLink(TestCanvas.PixelOf(label, -100 + 15, 12)), Is.EqualTo(-1));

        label.SetColor(4, 4, Color.Black);
        Assert.That(canvas.Draw().Count(corner => corner.Tint.R == 0), Is.EqualTo(4 * 4));
    }

    [Test]
    public void AGrowingLogKeepsItsLines()
    {
        var block = new TextBlock();
        var style = new ParagraphStyle(new("any"), Size, true);
        var lines = Enumerable.Range(0, 1000).Select(i => $"<#FF6666>line {i}</color>").ToList();
        block.Set(string.Join('\n', lines), style);
        var before = block.Paragraphs.ToList();

        lines.RemoveAt(0);
        lines.Add("<#FF6666>news</color>");
        block.Set(string.Join('\n', lines), style);

        Assert.That(block.Paragraphs.Take(999), Is.EqualTo(before.Skip(1)).Using<Paragraph>(ReferenceEquals));
    }

    [TestCase("abc אבג def", "abc גבא def")]
    [TestCase("אבג 12 דה", "הד 12 גבא")]
    [TestCase("שלום (abc)", ")abc( םולש", Description = "the font mirrors the brackets")]
    public void ScriptsRunTheirOwnWay(string text, string seen)
    {
        var block = new TextBlock();
        block.Set(text, new ParagraphStyle(new("any"), Size, false));
        block.Break(float.PositiveInfinity);
        var paragraph = block.Paragraphs[0];

        Assert.That(string.Concat(paragraph.GetGlyphs(paragraph.Lines[0]).Select(glyph => (char)glyph.Glyph.Id)), Is.EqualTo(seen));
    }

    [Test]
    public void AListenerMayChangeTheTextsSizeBeforeItIsDrawn()
    {
        using var canvas = new TestCanvas();
        var column = canvas.Add<ColumnLayout>("column", Vector2.Zero, new(100, 500));
        var label = canvas.Add<Label>("label", Vector2.Zero, new(100, 10), column.Object);
        var element = label.Object.Add<LayoutElement>();
        (label.FontSize, label.Wraps) = (Size, true);
        label.BeforeDrawing.Add(() => element.PreferredHeight = label.LineCount > 2 ? 60 : -1);

        label.Text = "aaaa aaaa aaaa aaaa aaaa aaaa";
        canvas.Frame();
        Assert.That(label.Rect.Height, Is.EqualTo(60));

        label.Text = "aaaa";
        canvas.Frame();
        Assert.That(label.Rect.Height, Is.EqualTo(25));
    }

    [Test]
    public void MissingCharactersAreNamedOnce() =>
        Assert.That(new Engine.Pictures.Font("any").FindMissing("a\uE001b\uE001\uE000").Select(rune => rune.Value), Is.EqualTo(new[] { 0xE001, 0xE000 }));
}
