using Client.Interface.Tooltips;
using Client.Interface.Tooltips.Providers;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.EntityDialogs;

/// <summary>One rung of a factory's levels, with what it brings.</summary>
public sealed class FacilityUpgradeElement : Component
{
    /// <summary>With the gap to the next.</summary>
    public const float Height = 80;

    public const float Gap = 8;

    public Image Plate = null!, RewardIcon = null!, MoveCostImage = null!;
    public Label RewardText = null!, LevelStarText = null!;
    public GenericTextProvider TextProvider = null!;

    public static FacilityUpgradeElement Create(Spot parent)
    {
        var (row, tooltip) = (Part.Row(parent, "level", 14).Padded(12, 0).High(Height - Gap), new GenericTextProvider());
        row.WithTooltip(tooltip, UIPivot.Left);
        return row.Object.Add(new FacilityUpgradeElement
        {
            Plate = Part.Ground(row, "plate/tab"),
            LevelStarText = LevelMark.Star(row, 54).Sized(54, 54).Number,
            RewardIcon = Part.Slot(row).Sized(42, 42),
            RewardText = TextStyle.Heading.Write(row),
            MoveCostImage = Part.Picture(row, "thing/coin").Sized(40, 40),
            TextProvider = tooltip,
        });
    }

    public void Set(UIFacilityUpgradeData data)
    {
        var log = data.Data;
        var becomesMovable = log.MovableChanged && log.MovableWithCoins;
        MoveCostImage.SetActive(becomesMovable);
        RewardText.Text = UIHelpers.GetUpgradeValue(log, data.FacilityData, 1).TrimEnd();
        // a level may bring three things, each on its line
        RewardText.FontSize = (RewardText.Text.Count('\n') > 1 ? TextStyle.Figure : TextStyle.Heading).Size;
        RewardText.SetActive(!becomesMovable);
        RewardIcon.Sprite = UIHelpers.GetUpgradeIcon(log);
        RewardIcon.SetActive(true);
        Show(data.Level, data.FacilityData.Level, data.TooltipText);
    }

    /// <param name="reached">The factory's level.</param>
    public void SetFirstElement(int reached)
    {
        RewardIcon.SetActive(false);
        RewardText.SetActive(false);
        MoveCostImage.SetActive(false);
        Show(1, reached, string.Format(Texts.Translate("General/LEVEL_VALUE_TEXT_PARAM_0"), 1));
    }

    private void Show(int level, int reached, string tooltip)
    {
        (LevelStarText.Text, TextProvider.Text) = (LocalizationHelper.FormatInt(level), tooltip);
        Plate.Sprite = new(level <= reached ? "plate/done" : level == reached + 1 ? "plate/chosen" : "plate/tab");
        Object.SetActive(true);
    }
}
