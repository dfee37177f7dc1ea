/*
 * Builds and fills one row of the factory dialog: a picture, a name, and either a written value or
 * the picture of a currency. Create makes the row, then Set or SetMovable fills it. A row can be
 * filled again by either one, since both decide anew whether value or currency picture shows.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.EntityDialogs;

public sealed partial class UIFacilityUpgradeDialog
{
    /// <summary>One thing that a factory can do at its level.</summary>
    public sealed class DataField : Component
    {
        public Image Background = null!, DataImage = null!, MoveCostImage = null!;
        public Label DataName = null!, DataValue = null!;
        public GenericTextProvider Tooltip = null!;

        public static DataField Create(Spot parent)
        {
            // The row and the component must hold the same tooltip provider, because Set changes
            // the tooltip only through that shared object.
            var (row, tooltip) = (Part.Row(parent, "attribute", 12).Padded(14, 0).High(50), new GenericTextProvider());
            row.WithTooltip(tooltip, UIPivot.Right);
            return row.Object.Add(new DataField
            {
                Background = Part.Plate(row, "fact").Filling().Free(),
                DataImage = Part.Slot(row).Sized(34, 34),
                DataName = TextStyle.Tab.Write(row).Stretching(),
                DataValue = TextStyle.Value.Write(row, alignment: Alignment.MiddleRight),
                MoveCostImage = Part.Slot(row).Sized(36, 36),
                Tooltip = tooltip,
            });
        }

        public void Set(Sprite? sprite, string? locaKey, string value, string tooltipTerm)
        {
            (DataImage.Sprite, DataName.Text, DataValue.Text) = (sprite, Texts.Translate(locaKey!), value);
            Tooltip.Text = Texts.Translate(tooltipTerm);
            // Both are set here, even for a new row, to undo an earlier SetMovable.
            DataValue.SetActive(true);
            MoveCostImage.SetActive(false);
        }

        /// <summary>The value is what a move is paid with.</summary>
        public void SetMovable(Sprite? sprite, string? locaKey, bool isForCoins, string tooltipTerm)
        {
            // Set has to run first: it shows the value and hides the currency picture, and the
            // lines below turn both around. Run last, it would leave an empty value and no
            // picture.
            Set(sprite, locaKey, "", tooltipTerm);
            MoveCostImage.Sprite = new(isForCoins ? "thing/coin" : "thing/notes");
            DataValue.SetActive(false);
            MoveCostImage.SetActive(true);
        }

        public void HighlightBackground(bool enable) => Background.SetActive(enable);
    }
}
