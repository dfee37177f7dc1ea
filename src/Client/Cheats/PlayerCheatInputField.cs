/*
 * Offers a whole number for editing, with keys to lower, raise and clear it. The number lives only
 * in the settings: Value reads it at each use, and Store writes it and then refreshes the text
 * from there. Fields created with the same stored name therefore share one number.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Storage;

namespace Client.Cheats;

/// <summary>A field for a whole number that is kept among the stored settings.</summary>
public sealed class PlayerCheatInputField : Component
{
    public TextField input = null!;
    public int ValueStep = 1;
    public string PrefsFieldName = "PlayerCheatAmount";

    private int Value => Settings.GetInt(PrefsFieldName);

    public static void Create(CheatPage page, string name, string storedAs, int step)
    {
        var line = page.AddLine();
        CheatPage.Write(line, TextStyle.Tab, name).Wide(110);
        // The step and the stored name are set before the component is added, so they are in place
        // when OnEnabled reads the value.
        var field = line.Object.Add(new PlayerCheatInputField { input = Field.Create(line).Sized(220, 44), ValueStep = step, PrefsFieldName = storedAs });
        field.input.EditEnded.Bind(field.OnEndEdit);
        CheatPage.AddKey(line, "-").Calling(field.Decrease);
        CheatPage.AddKey(line, "+").Calling(field.Increase);
        CheatPage.AddKey(line, "Clear").Calling(field.Reset);
    }

    public void UpdateValue() => input.Text = $"{Value}";
    /// <summary>
    /// Counts from the stored number: with 10 stored and a step of 5, this gives 15 and Decrease
    /// gives 5. There is no lower limit, so the number can go below zero.
    /// </summary>
    public void Increase() => Store(Value + ValueStep);
    public void Decrease() => Store(Value - ValueStep);

    public void OnEndEdit(string text)
    {
        // "12" is stored; "abc", an empty text or a number too large for an int brings the stored
        // number back into the field.
        if (int.TryParse(text, out var value)) Store(value);
        else UpdateValue();
    }

    public void Reset()
    {
        // Removes the entry instead of storing 0, and leaves the field blank until UpdateValue
        // next runs.
        Settings.Delete(PrefsFieldName);
        input.Text = "";
    }

    protected override void OnEnabled() => UpdateValue();

    private void Store(int value)
    {
        Settings.Set(PrefsFieldName, value);
        UpdateValue();
    }
}
