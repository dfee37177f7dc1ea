/*
 * Shows one amount with its icon above it: Create builds the empty cell, and Set fills it as often
 * as needed, so a cell hidden for 0 comes back with the next positive count.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Contracts;

/// <summary>One of the things that a star pays.</summary>
public sealed class UIRatingReward : Component
{
    public Image Icon = null!;
    public Label Value = null!;

    public static UIRatingReward Create(Spot row)
    {
        var place = Part.Box(row, "reward").Wide(74).High(60);
        return place.Object.Add(new UIRatingReward
        {
            Icon = Part.Slot(place).At(Alignment.UpperCenter, 0, 0, 38, 36),
            Value = TextStyle.CardName.Write(place, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, -1, 26),
        });
    }

    /// <summary>Hidden for nothing.</summary>
    public void Set(int count, Parameters.PlayerRewardType type)
    {
        // Switches off the whole cell, for negative counts too. Icon and text are still set below.
        Object.SetActive(count > 0);
        Icon.Sprite = ObjectParams.Current.GetRewardSprite(type);
        Value.Text = LocalizationHelper.FormatBig(count, Parameters.Contract.BIG_NUMBER_FORMAT_START_FACTOR);
    }
}
