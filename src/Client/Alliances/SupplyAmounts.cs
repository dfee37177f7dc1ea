/*
 * Shows three supply amounts in a row, each with a picture and a tooltip. Create builds the
 * fields, and Show fills them from one triple, deciding for each field separately whether it is
 * visible.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;

namespace Client.Alliances;

/// <summary>An amount of each of the three supplies, side by side.</summary>
public sealed class SupplyAmounts : Component
{
    public Amount Notebooks = null!;
    public Amount Phones = null!;
    public Amount Laptops = null!;

    /// <param name="amounts">None leaves the numbers empty.</param>
    /// <param name="hidesZero">True for a gift, rather than a stock.</param>
    public void Show(AlliancePriceTriple? amounts, bool hidesZero = false)
    {
        Write(Notebooks, amounts?.Notebooks);
        Write(Phones, amounts?.Phones);
        Write(Laptops, amounts?.Laptops);

        // With hidesZero, amounts of 5, 0 and 2 show just the 5 and the 2; without it the 0 stays
        // visible. A missing amount is not greater than 0 either, so hidesZero hides it too.
        void Write(Amount field, int? amount)
        {
            field.Value.Text = amount is { } number ? LocalizationHelper.FormatInt(number) : "";
            field.SetActive(!hidesZero || amount > 0);
        }
    }

    public static SupplyAmounts Create(Spot parent)
    {
        var row = Part.Row(parent, "supplies", 10, Alignment.MiddleCenter);
        return row.Object.Add(new SupplyAmounts
        {
            Notebooks = Amount.CreateField(row, "solid/NotebookOutline/orange").WithTooltip(NameOf(AllianceCurrency.Notebooks)),
            Phones = Amount.CreateField(row, "solid/Cellphone/teal").WithTooltip(NameOf(AllianceCurrency.Phones)),
            Laptops = Amount.CreateField(row, "solid/Laptop/blue").WithTooltip(NameOf(AllianceCurrency.Laptops)),
        });
    }

    /// <summary>
    /// Hands over a function instead of a finished text, so the translation isn't fixed here.
    /// </summary>
    private static Term NameOf(AllianceCurrency supply) => Term.Of(() => Texts.Translate(supply.Info.Localization));
}
