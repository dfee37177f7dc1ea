/*
 * Draws the gallery page of keys and small controls on one plate. Build lays four blocks on it at
 * fixed places: a grid of the tones in eight states, a row of square keys with badges, a row of
 * controls, and a dialog that a key opens. The keys in the grid are all made alike; Bring then
 * moves them into their states through their own handlers and properties, chosen by column number.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;

namespace Client.Gallery;

/// <summary>Keys of every tone in every state, and the other controls.</summary>
internal static class KeyPage
{
    public static void Build(Spot page)
    {
        var paper = Part.Plate(page, "dialog").Filling(24, 24, 10, 24);
        AddStates(paper);
        AddSquares(paper);
        AddControls(paper);
        AddDialog(paper);
    }

    private static void AddStates(Spot paper)
    {
        // The position in this array is the state number that Bring tests, so the captions and its
        // conditions must keep the same order.
        string[] states = ["Rest", "Pointer over", "Pressed", "Chosen", "Off", "Locked", "Too dear", "Keyboard"];
        for (var column = 0; column < states.Length; column++)
            TextStyle.Caption.Write(paper, states[column], Alignment.MiddleCenter).At(Alignment.UpperLeft, 150 + column * 205, 22, 185, 30);
        foreach (var tone in Enum.GetValues<Tone>())
        {
            // The row comes from the number behind the tone, not from a counter: a tone of value 2
            // stands at 62 + 2 * 60 = 182.
            var y = 62 + (int)tone * 60;
            TextStyle.Caption.Write(paper, tone.ToString()).At(Alignment.UpperLeft, 34, y, 110, 46);
            for (var column = 0; column < states.Length; column++)
                Bring(Key.Create(paper, tone, "Buy").At(Alignment.UpperLeft, 150 + column * 205, y, 185, 46), column);
        }
    }

    /// <summary>Puts a key into the state that a pointer or the keyboard would bring it to.</summary>
    private static void Bring(Key key, int state)
    {
        var touch = new PointerEvent();
        // State 2 runs both handlers, since a pointer has to be over a key before it can press it.
        // State 0 meets none of the conditions and stays at rest.
        if (state is 1 or 2) key.Button.OnPointerEnter(touch);
        if (state == 2) key.Button.OnPointerDown(touch);
        key.IsChosen = state == 3;
        if (state == 4) key.Button.Interactable = false;
        if (state == 5) key.LockReason = "Level 28";
        if (state == 6) key.ShowPrice(key.Tone == Tone.Purple ? "notes" : "coin", "12,500", canPay: false);
        if (state == 7) Part.Picture(key, "ring").Filling().KeepsAspect = false;
    }

    private static void AddSquares(Spot paper)
    {
        var row = Part.Row(paper, "squares", 14).At(Alignment.UpperLeft, 34, 680, 900, 62);
        foreach (var (sign, tone) in new[] { ("Trophy", Tone.Gold), ("Email", Tone.Blue), ("Chat", Tone.Teal), ("Cog", Tone.Grey), ("Gift", Tone.Pink), ("CloseThick", Tone.Red) })
            Key.CreateSquare(row, tone, sign).Sized(62, 60);
        // The indexes follow the order of the array above: 1 is Email, 2 is Chat and 4 is Gift. A
        // sign put in before them would shift the badges.
        Badge.Create(row.Object.Children[1]).Count = 3;
        Badge.Create(row.Object.Children[2]).Count = 120;
        Badge.Create(row.Object.Children[4], "!");
        foreach (var cargo in (string[])["milk", "apples", "cotton"]) RoundKey.Create(row, $"thing/{cargo}").Sized(46, 46).IsChosen = cargo == "apples";
    }

    private static void AddControls(Spot paper)
    {
        var row = Part.Row(paper, "controls", 26).At(Alignment.UpperLeft, 34, 770, 1300, 50);
        var bar = Bar.Create(row, Tone.Gold, out var text).Sized(212, 18);
        (bar.Value, text.Text) = (0.68f, "3,420 / 5,000");
        // A tuple assigns from left to right, so the range and the whole steps are set before the
        // value.
        var slider = Bar.CreateSlider(row, Tone.Blue).Sized(260, 16);
        (slider.Max, slider.WholeNumbers, slider.Value) = (10, true, 4);
        var value = TextStyle.Heading.Write(row, "4");
        // The handler comes after the first value, so the label starts from its own text and both
        // have to be changed together.
        slider.ValueChanged.Add(number => value.Text = $"{number}");
        Switch.Create(row).Toggle.IsChecked = true;
        Switch.Create(row);
        Field.Create(row, "Name of your company");
    }

    private static void AddDialog(Spot paper)
    {
        var open = Key.Create(paper, Tone.Blue, "Open a dialog").At(Alignment.UpperRight, 40, 700, 230, 50);
        var dialog = DialogFrame.Create(paper, "Really?", "HelpCircle").At(Alignment.MiddleCenter, 0, 0, 560, 330);
        TextStyle.Body.WriteLines(dialog.Body,
            "Panels grow a little beyond their size and settle, and leave more quickly than they came.", Alignment.UpperCenter).Filling(bottom: 70);
        var yes = Key.Create(dialog.Body, Tone.Green, "Yes").At(Alignment.LowerCenter, 0, 4, 200, 52);
        // Hidden once its content is built; the handlers below open and close this same dialog
        // again and again.
        dialog.Object.SetActive(false);
        open.Clicked.Add(() => Motion.Open(dialog));
        yes.Clicked.Add(() => Motion.Close(dialog));
        dialog.CloseKey.Clicked.Add(() => Motion.Close(dialog));
    }
}
