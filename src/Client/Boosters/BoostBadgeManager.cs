/*
 * Makes the small tag that counts boosters. Create builds it once, and SetupBadge and DisableBadge
 * then show or hide it as often as needed.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Boosters;

/// <summary>The count beside a booster's disc.</summary>
[Authored]
public sealed class BoostBadgeManager
{
    public Image Fill = null!;
    public Label CountLabel = null!;

    public static BoostBadgeManager Create(Spot place)
    {
        var tag = Part.Panel(place, "count/navy").At(Alignment.LowerRight, 0, 0, 32, 23);
        var count = TextStyle.SmallCounter.Write(tag, alignment: Alignment.MiddleCenter).Filling(2, 2);
        count.FontSize = 14;
        return new() { Fill = tag, CountLabel = count };
    }

    public void SetupBadge(int count)
    {
        // A count below 1 keeps the tag but leaves it blank: 0 gives an empty tag, 3 gives a 3.
        CountLabel.Text = count < 1 ? "" : LocalizationHelper.FormatInt(count);
        Fill.SetActive(true);
    }

    public void DisableBadge()
    {
        CountLabel.Text = "";
        Fill.SetActive(false);
    }
}
