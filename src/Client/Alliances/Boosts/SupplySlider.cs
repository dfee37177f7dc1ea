/*
 * Couples one supply with a row that holds a slider and its texts. CreateAll makes the sliders in
 * the order notebooks, phones, laptops, and GetAmounts reads them by that index, so the order must
 * not change. Reset gives a slider its limit and writes the stock anew. The chosen amount is held
 * by the row, not here.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;

namespace Client.Alliances.Boosts;

/// <summary>Lets the player choose an amount of one supply. It counts whole pieces, so that no rounding loses one.</summary>
public sealed class SupplySlider : Component
{
    public AllianceCurrency Supply;
    public AmountRow Row = null!;
    public Label StockText = null!, PriceText = null!;

    /// <summary>
    /// Writing moves the slider itself, so the listeners of its ValueChanged hear of it as they do
    /// when the player drags it.
    /// </summary>
    public int Amount { get => Row.Amount; set => Row.Slider.Value = value; }
    public int NotesValue => Amount * Supply.GetNotesValue();

    /// <summary>The pieces that the alliance has.</summary>
    public int Stock => AllianceData.Client?.Currencies switch
    {
        null => 0,
        { } all when Supply == AllianceCurrency.Notebooks => all.Notebooks,
        { } all when Supply == AllianceCurrency.Phones => all.Phones,
        { } all => all.Laptops,
    };

    /// <summary>One for each supply, in the order of a price.</summary>
    public static List<SupplySlider> CreateAll(Spot column) =>
    [
        Create(column, AllianceCurrency.Notebooks, "solid/NotebookOutline/orange"),
        Create(column, AllianceCurrency.Phones, "solid/Cellphone/teal"),
        Create(column, AllianceCurrency.Laptops, "solid/Laptop/blue"),
    ];

    public static AlliancePriceTriple GetAmounts(List<SupplySlider> sliders) => new(sliders[0].Amount, sliders[1].Amount, sliders[2].Amount);

    public void Reset(int most)
    {
        // Show takes a picture too, so the row is handed its own again, along with 0 and the most
        // that may be chosen.
        Row.Show(Row.Picture.Sprite, 0, most);
        var stock = Term.Of("Alliance/STOCK_PARAMS_01", LocalizationHelper.FormatInt(Stock), LocalizationHelper.FormatInt(Supply.Info.MaxAmount));
        StockText.Text = $"{Texts.Translate(Supply.Info.Localization)}\n<size=75%>{stock}</size>";
    }

    private static SupplySlider Create(Spot parent, AllianceCurrency supply, string picture)
    {
        var row = AmountRow.Create(parent).High(76).Named($"{supply}");
        row.Picture.Sprite = new(picture);
        var words = Part.Column(row, "words", -2, Alignment.MiddleLeft).Wide(270);
        // The column was added behind the row's other parts; this puts the words directly after
        // the picture.
        words.Object.SiblingIndex = row.Picture.Object.SiblingIndex + 1;
        row.Value.Wide(110);
        return row.Object.Add(new SupplySlider
        {
            Supply = supply,
            Row = row,
            StockText = TextStyle.CardName.Write(words),
            PriceText = TextStyle.Small.Write(words),
        });
    }
}
