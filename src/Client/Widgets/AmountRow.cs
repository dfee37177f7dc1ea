/*
 * Pairs a slider with a label that spells out its value. The slider holds the only copy of the
 * amount; the label is rewritten from it after a call to Show, a move of the slider or a change of
 * language.
 */
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Widgets;

/// <summary>Lets the player choose how much of something: its picture, a slider, "amount / most".</summary>
public sealed class AmountRow : Component
{
    public Image Picture = null!;
    public Slider Slider = null!;
    public Label Value = null!;

    public int Amount => (int)Slider.Value;

    public void Show(Sprite? picture, int amount, int most)
    {
        (Picture.Sprite, Slider.Max, Slider.Value) = (picture, most, amount);
        // Written here too, since the maximum can change while the amount stays: from "5 / 10" to
        // "5 / 20".
        Write();
    }

    public static AmountRow Create(Spot parent)
    {
        var line = Part.Row(parent, "amount", 18).Stock().Padded(14, 0).High(72);
        Part.Ground(line, "plate/fact");
        var row = new AmountRow
        {
            Picture = Part.Slot(line).Sized(58, 58),
            Slider = Bar.CreateSlider(line, Tone.Blue).Sized(120, 18).Stretching(),
            Value = TextStyle.Value.Write(line, alignment: Alignment.MiddleRight).Wide(150),
        };
        // Keeps the cast in Amount from cutting off a fraction.
        row.Slider.WholeNumbers = true;
        row.Slider.ValueChanged.Bind(row.Write);
        return line.Object.Add(row);
    }

    protected override void OnLanguageChanged() => Write();

    private void Write() => Value.Text = $"{LocalizationHelper.FormatLong(Amount)} / {LocalizationHelper.FormatLong((long)Slider.Max)}";
}
