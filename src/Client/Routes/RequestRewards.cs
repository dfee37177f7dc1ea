using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;

namespace Client.Routes;

/// <summary>What a town's order pays: coins, and experience for the company and for the town.</summary>
public sealed class RequestRewards : Component
{
    public Label CoinRewardText = null!, PlayerExpRewardText = null!, CityExpRewardText = null!;
    public SceneObject DoubleRewardsObject = null!;

    /// <summary>A row, as wide as its figures.</summary>
    public static RequestRewards Create(Spot parent, TextStyle style, float spacing)
    {
        var row = Part.Row(parent, "rewards", spacing);
        return row.Object.Add(new RequestRewards
        {
            CoinRewardText = Amount.Create(row, style, "thing/coin").Value,
            PlayerExpRewardText = Amount.Create(row, style, "solid/Shield/gold").Value,
            CityExpRewardText = Amount.Create(row, style, "solid/HomeHeart/pink").Value,
            DoubleRewardsObject = (style with { Color = Palette.Of(Tone.Orange) }).Write(row, Term.Of("Utility/TIMES_VALUE_PARAM_0", 2)).Object,
        });
    }

    public void Show(TransportableRequest request)
    {
        CoinRewardText.Text = LocalizationHelper.FormatInt(request.GetSCValue());
        PlayerExpRewardText.Text = LocalizationHelper.FormatInt(request.XPValueForPlayer());
        CityExpRewardText.Text = LocalizationHelper.FormatInt(request.XPValueForCity());
        DoubleRewardsObject.SetActive(PlayerData.Client!.HasRequestRewardsDoubler);
        Object.SetActive(true);
    }
}
