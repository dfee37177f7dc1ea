/*
 * Draws one level of a factory as a plate with a star, the changes it brings and a tooltip. Create
 * builds the parts once; after that Set fills them for a level from the change log, and
 * SetFirstElement for level 1, which has no changes to show. Both end in Show, which picks the
 * plate by comparing the level with the factory's.
 */
using Client.Interface.Tooltips;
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

    /// <summary>
    /// Taken off Height for the plate itself: 80 - 8 = 72.
    /// </summary>
    public const float Gap = 8;

    public Image Plate = null!;
    public Label LevelStarText = null!;

    /// <summary>The pattern: a level may change up to five things.</summary>
    public Amount Reward = null!;

    public GenericTextProvider TextProvider = null!;

    public static FacilityUpgradeElement Create(Spot parent)
    {
        var (plate, tooltip) = (Part.Panel(parent, "plate/tab").High(Height - Gap), new GenericTextProvider());
        // The plate and the element share this one provider, so the text that Show writes into it
        // later reaches the tooltip.
        plate.WithTooltip(tooltip, UIPivot.Left);
        // The star starts at 8 and is 50 wide, so it ends at 58, clear of the rewards at 64. Five
        // rewards in three columns make rows of three and two.
        var rewards = Part.Add<GridLayout>(plate, "rewards").Filling(left: 64);
        (rewards.CellSize, rewards.ChildAlignment) = (new(86, 30), Alignment.MiddleLeft);
        (rewards.Constraint, rewards.ConstraintCount) = (GridConstraint.Columns, 3);
        var reward = Amount.Create(rewards, TextStyle.Figure).Hidden();
        reward.Get<RowLayout>()!.ChildAlignment = Alignment.MiddleLeft;
        return plate.Object.Add(new FacilityUpgradeElement
        {
            Plate = plate,
            LevelStarText = LevelMark.Star(plate, 50).At(Alignment.MiddleLeft, 8).Number,
            Reward = reward,
            TextProvider = tooltip,
        });
    }

    public void Set(UIFacilityUpgradeData data)
    {
        var values = UIHelpers.GetUpgradeValue(data.Data, data.FacilityData, 1).Split(Environment.NewLine);
        // Icons and values are paired by position, and Zip stops at the shorter one, so both
        // helpers must list the changes in the same order.
        Reward.ShowEach(UIHelpers.GetUpgradeIcons(data.Data).Zip(values), static (reward, change) => reward.Show(change.First, change.Second));
        Show(data.Level, data.FacilityData.Level, data.TooltipText);
    }

    /// <param name="reached">The factory's level.</param>
    public void SetFirstElement(int reached)
    {
        Reward.ShowEach(Array.Empty<string>(), static (_, _) => { });
        Show(1, reached, Texts.Format("General/LEVEL_VALUE_TEXT_PARAM_0", 1));
    }

    private void Show(int level, int reached, string tooltip)
    {
        (LevelStarText.Text, TextProvider.Text) = (LocalizationHelper.FormatInt(level), tooltip);
        // With a factory at level 3, levels 1 to 3 get the done plate, 4 the chosen one, and 5
        // onwards the plain one. The plate doesn't follow an upgrade by itself; the element must
        // be set again.
        Plate.Sprite = new(level <= reached ? "plate/done" : level == reached + 1 ? "plate/chosen" : "plate/tab");
        Object.SetActive(true);
    }
}
