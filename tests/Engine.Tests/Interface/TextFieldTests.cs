/*
 * Checks editing in a one-line text field by sending it what a player would: clicks through
 * TestCanvas, and keys, typed text and unfinished input through the static Keyboard. A field takes
 * input once it was clicked or Edit was called. The tests then run a frame before they read Text
 * and Label. AddField builds the field with its label and marks, and Parse turns words such as
 * "Shift+Left" into key presses for the test cases.
 */
using Engine.Interface;
using Engine.Pointing;
using Engine.Typing;

namespace Engine.Tests.Interface;

public class TextFieldTests
{
    [Test]
    public void TheEditEndsBeforeTheClickThatTookTheFocus()
    {
        using var canvas = new TestCanvas();
        var field = AddField(canvas);
        // Stands 100 units above the field, clear of its height of 40, so the second click cannot
        // hit the field.
        var button = canvas.Add<Image>("send", new(0, 100), new(100, 40)).Object.Add<Button>();
        var events = "";
        field.TextChanged.Add(text => events += $"changed {text}, ");
        field.EditEnded.Add(text => events += $"ended {text}, ");
        button.Clicked.Add(() => events += $"clicked with {field.Text}");

        canvas.Click(field);
        Keyboard.Text("hi");
        canvas.Frame();
        canvas.Click(button);

        // The order matters to a button that sends the text: the edit must be over before Clicked
        // runs.
        Assert.That(events, Is.EqualTo("changed hi, ended hi, clicked with hi"));
    }

    [TestCase("", "abc", "abc")]
    [TestCase("Backspace", "", "ab")]
    [TestCase("Left Left Delete", "x", "axc")]
    [TestCase("Home", "x", "xabc")]
    [TestCase("Shift+Left Shift+Left", "x", "ax")]
    [TestCase("Control+A", "x", "x")]
    [TestCase("Shift+Home Control+X Control+V Control+V", "", "abcabc")]
    [TestCase("Left Enter", "x", "abc", Description = "Enter ends the edit of one line")]
    public void KeysEdit(string keys, string typed, string expected)
    {
        using var canvas = new TestCanvas();
        var field = AddField(canvas);
        field.Edit();
        Keyboard.Text("abc");
        // Without keys the case checks plain typing; otherwise "abc" would be typed twice.
        if (keys.Length == 0) typed = "";
        // Keys act on "abc" with the cursor at its end. For "Left Left Delete" it goes to a|bc,
        // Delete leaves a|c, and typing x gives "axc".
        foreach (var key in keys.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Keyboard.KeyDown(Parse(key));
        if (typed.Length > 0) Keyboard.Text(typed);
        canvas.Frame();

        Assert.That(field.Text, Is.EqualTo(expected));
        Assert.That(field.Label.Text, Is.EqualTo(expected));
    }

    /// <summary>
    /// The limit counts UTF-16 units, of which the emoji takes two. With 3, only half of it would
    /// fit after "ab", so it is left out whole; with 4 it fits and the x does not. A limit of 0
    /// means none.
    /// </summary>
    [TestCase(3, "ab😀", "ab")]
    [TestCase(4, "ab😀x", "ab😀")]
    [TestCase(0, "a\nb\tc\r\n", "a b c", Description = "a copied line, with its end")]
    public void TextIsLimitedInUnitsAndNeverHalvesACharacter(int limit, string typed, string expected)
    {
        using var canvas = new TestCanvas();
        var field = AddField(canvas);
        field.CharacterLimit = limit;
        field.Edit();
        Keyboard.Text(typed);
        canvas.Frame();
        Assert.That(field.Text, Is.EqualTo(expected));

        Keyboard.KeyDown(new(KeyboardKey.Backspace));
        canvas.Frame();
        // Backspace removes the emoji with both its units, but just one unit of plain text.
        Assert.That(field.Text, Is.EqualTo(expected.EndsWith("😀") ? "ab" : expected[..^1]));
    }

    [Test]
    public void WhatIsComposedIsShownButNotYetText()
    {
        using var canvas = new TestCanvas();
        var field = AddField(canvas);
        field.Hint = canvas.Add<Label>("hint", Vector2.Zero, new(200, 40));
        field.Edit();
        Keyboard.Composing("にほ");
        canvas.Frame();
        // Text is still empty here, yet the hint must be hidden because the label already shows
        // the composed letters.
        Assert.That((field.Text, field.Label.Text, field.Hint.Object.ActiveSelf), Is.EqualTo(("", "にほ", false)));

        Keyboard.Text("日本");
        canvas.Frame();
        // The finished text replaces what was composed instead of following it.
        Assert.That((field.Text, field.Label.Text), Is.EqualTo(("日本", "日本")));

        field.IsReadOnly = true;
        Keyboard.Text("x");
        canvas.Frame();
        Assert.That(field.Text, Is.EqualTo("日本"));
    }

    [Test]
    public void APressPutsTheCursorBetweenLetters()
    {
        using var canvas = new TestCanvas();
        var field = AddField(canvas);
        field.Text = "abcdef";
        // The label's left edge is at -100 and letters are 10 wide, so 32 is closest to the gap
        // after the third letter.
        canvas.Press(TestCanvas.PixelOf(field.Label, -100 + 32));
        canvas.Release();
        Keyboard.Text("|");
        canvas.Frame();
        Assert.That(field.Text, Is.EqualTo("abc|def"));
        // Selection is static, so the field is not left selected when the test ends.
        Selection.Clear();
    }

    [Test]
    public void AFieldThatWasPressedTooEarlyTakesTheNextPress()
    {
        using var canvas = new TestCanvas();
        var field = AddField(canvas);
        field.Interactable = false;
        // The click on the disabled field must not leave it in a state in which the next one is
        // ignored.
        canvas.Click(field);
        field.Interactable = true;
        canvas.Click(field);
        Keyboard.Text("hi");
        canvas.Frame();
        Assert.That(field.Text, Is.EqualTo("hi"));
    }

    private static TextField AddField(TestCanvas canvas)
    {
        var field = canvas.Add<Image>("field", Vector2.Zero, new(200, 40)).Object.Add<TextField>();
        field.Label = canvas.Add<Label>("text", Vector2.Zero, new(200, 40), field.Object);
        field.Label.FontSize = 20;
        field.Marks = canvas.Add<FieldMarks>("marks", Vector2.Zero, new(200, 40), field.Object);
        return field;
    }

    private static KeyPress Parse(string text)
    {
        var parts = text.Split('+');
        // The key is the last part, and only the first part is read as a modifier, so a
        // combination of two modifiers is not supported. Without a plus the first part is the key
        // itself and both flags are false. An unknown key name throws.
        return new(Enum.Parse<KeyboardKey>(parts[^1]), parts[0] == "Shift", parts[0] == "Control");
    }
}
