/*
 * Lays out a panel with a row of stars, a line of text below them and three rewards. Create makes
 * the parts once; SetData can then fill them again and again, handing each amount to a
 * UIRatingReward, which hides itself when there is nothing to pay.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Contracts;

/// <summary>The conditions of some stars, and their reward.</summary>
public sealed class UIRatingElement : Component
{
    public const float Height = 68;

    public Label RatingGoalText = null!;
    public Image HighlightImage = null!;

    /// <summary>One for experience, one for coins and one for notes.</summary>
    public List<UIRatingReward> Elements = [];

    public static UIRatingElement Create(Spot parent, int stars)
    {
        var row = Part.Panel(parent, "plate/fact").High(Height);
        var element = new UIRatingElement { HighlightImage = Part.Panel(row, "plate/done").Filling().Hidden() };
        // The stars are as wide as their spacing, so they touch: three of them start at 12, 38 and
        // 64 and end at 90.
        for (var i = 0; i < stars; i++) Part.Picture(row, "solid/Star/gold").At(Alignment.UpperLeft, 12 + 26 * i, 7, 26, 26);
        element.RatingGoalText = TextStyle.CardName.Write(row).At(Alignment.LowerLeft, 14, 6, 160, 26);

        var rewards = Part.Row(row, "rewards", 8).Filling(182, 8);
        element.Elements = [.. Enumerable.Range(0, 3).Select(_ => UIRatingReward.Create(rewards))];
        return row.Object.Add(element);
    }

    public void SetData(string goalText, Parameters.ContractRating rating, Sprite? highlightSprite, bool highlight)
    {
        (RatingGoalText.Text, HighlightImage.Sprite) = (goalText, highlightSprite);
        // Asking for the highlight isn't enough: without a sprite the image stays hidden.
        HighlightImage.SetActive(highlight && highlightSprite is not null);
        // These positions rely on the three elements made in Create.
        Elements[0].Set(rating.Reward.PlayerXP, Parameters.PlayerRewardType.PlayerXP);
        Elements[1].Set(rating.Reward.SC, Parameters.PlayerRewardType.Coins);
        Elements[2].Set(rating.Reward.HC, Parameters.PlayerRewardType.Notes);
    }
}
