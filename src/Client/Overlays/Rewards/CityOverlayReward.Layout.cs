/*
 * Builds the hidden template that OverlayRequestRewardHandler loads by TemplateName and copies for
 * its pool, with the parts stored in the fields that Show and the click handlers use.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Overlays.Rewards;

public sealed partial class CityOverlayReward
{
    internal const string TemplateName = "overlay/rewards";

    [Template(TemplateName)]
    private static SceneObject Build()
    {
        var root = Part.Root("order rewards").Centered(0, 0);
        var group = new CityOverlayReward();
        Part.Box(root, "take rewards").Centered(310, 120).Clickable(group.RewardSequenceTapped, growth: 0);
        // Reaches 100 units to either side of -40, thus from 60 down to -140, which takes in the
        // key below the coins.
        group.Room = Part.Box(root, "room").At(Alignment.MiddleCenter, 0, -40, 310, 200);
        group.PlayerXPReward = UIOverlayReward.Create(root, Parameters.PlayerRewardType.PlayerXP);
        group.CityXPReward = UIOverlayReward.Create(root, Parameters.PlayerRewardType.CityXP);
        group.CoinsReward = UIOverlayReward.Create(root, Parameters.PlayerRewardType.Coins);
        // A child of the coins' bubble, so it moves along with it.
        group.AdButton = Key.Create(group.CoinsReward, Tone.Blue, sign: Signs.Extra).At(Alignment.MiddleCenter, 0, -82, 124, 44)
            .Calling(group.AdButtonTapped);
        group.AdButton.Caption.FontSize = 19;
        return root.Object.Add(group).Hidden().Object;
    }
}
