/*
 * Builds one row with three amounts and a "times 2" label, and fills it from an order. Create
 * makes the widgets once and hands their labels to the component, and Show then writes the figures
 * of whichever request it is given. Show can be called again on the same row for another order.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;

namespace Client.Routes;

/// <summary>The pay for a town's order: coins, and experience for the company and for the town.</summary>
public sealed class RequestRewards : Component
{
    public Label RewardSCText = null!, RewardPlayerXPText = null!, RewardCityXPText = null!;
    public SceneObject DoubledParentGo = null!;

    /// <summary>A row, as wide as its figures.</summary>
    public static RequestRewards Create(Spot parent, TextStyle style, float spacing)
    {
        var row = Part.Row(parent, "rewards", spacing);
        return row.Object.Add(new RequestRewards
        {
            RewardSCText = Amount.Create(row, style, "thing/coin").Value,
            RewardPlayerXPText = Amount.Create(row, style, "solid/Shield/gold").Value,
            RewardCityXPText = Amount.Create(row, style, "solid/HomeHeart/pink").Value,
            DoubledParentGo = (style with { Color = Palette.Of(Tone.Orange) }).Write(row, Term.Of("Utility/TIMES_VALUE_PARAM_0", 2)).Object,
        });
    }

    public void Show(TransportableRequest request)
    {
        RewardSCText.Text = LocalizationHelper.FormatInt(request.GetSCValue());
        RewardPlayerXPText.Text = LocalizationHelper.FormatInt(request.XPValueForPlayer());
        RewardCityXPText.Text = LocalizationHelper.FormatInt(request.XPValueForCity());
        // This switches only the "times 2" label. The three figures are written as the request
        // returns them, with no doubling applied here. PlayerData.Client must be set by now.
        DoubledParentGo.SetActive(PlayerData.Client!.HasRequestRewardsDoubler);
        Object.SetActive(true);
    }
}
