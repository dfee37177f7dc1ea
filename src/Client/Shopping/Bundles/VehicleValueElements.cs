/*
 * Shows the vehicle in a bundle's reward: picture and value, a star with its level, and the
 * figures of that level. SetBundleReward keeps the reward and Refresh draws from it, so a change
 * of language can redraw without being handed the reward again.
 */
using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Shopping.Bundles;

/// <summary>A vehicle on the back of an offer's card, beside the best there are.</summary>
public sealed class VehicleValueElements : Component
{
    public Amount Vehicle = null!;
    public LevelMark Level = null!;
    public VehicleBack Figures = null!;

    private Parameters.VehicleBundleReward? _reward;

    public bool IsSetup => _reward is not null;

    public static VehicleValueElements Create(Spot parent)
    {
        var column = Part.Column(parent, "vehicle", 4).StretchingChildren();
        var head = Part.Row(column, "head", 8, Alignment.MiddleCenter).High(76);
        var panel = new VehicleValueElements { Vehicle = Amount.Create(head, TextStyle.Heading), Level = LevelMark.Star(head, 44) };
        panel.Vehicle.Picture.Sized(110, 110);
        panel.Figures = VehicleBack.Create(column);
        return column.Object.Add(panel);
    }

    /// <summary>Shows a vehicle's values, and hides for anything else.</summary>
    public void SetBundleReward(Parameters.PlayerBundleReward? reward)
    {
        // The cast yields null both for no reward and for a reward of another kind, so this one
        // field decides whether the panel is active and whether Refresh draws.
        _reward = reward as Parameters.VehicleBundleReward;
        this.SetActive(IsSetup);
        Refresh();
    }

    protected override void OnLanguageChanged() => Refresh();

    private void Refresh()
    {
        if (_reward is null) return;

        var type = Parameters.Current.VehicleInfos[_reward.VehicleType];
        Vehicle.Show(_reward.GetSprite(useDefault: false), _reward.GetValueText1(PlayerData.Client!, false));
        Level.Level = _reward.LevelValue;
        // Levels count from 1 but the list from 0, so level 3 reads entry 2; a reward's level must
        // be at least 1.
        Figures.Show(type, type.LevelInfos[_reward.LevelValue - 1]);
    }
}
