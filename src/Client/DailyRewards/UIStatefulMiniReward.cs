/*
 * Shows one reward's icon with two optional marks, the rays and the tick. The factories only
 * gather the four parts, from a ready tile or from a stage built on the spot. SetReward then
 * stores how to redraw them, and Refresh runs that. Nothing watches the conditions, so whoever
 * changes what they read has to call Refresh.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Rewards;

namespace Client.DailyRewards;

/// <summary>The picture of one reward. It asks anew at each redraw whether it shines and whether it is ticked.</summary>
public sealed class UIStatefulMiniReward : Component
{
    public Image IconImage = null!;
    public Image Background = null!;
    public SceneObject HighlightObject = null!;
    public SceneObject CheckboxObject = null!;

    private Action? DoUpdate { get; set; }

    public static UIStatefulMiniReward Create(RewardTile tile) => tile.Object.Add(new UIStatefulMiniReward
    {
        IconImage = tile.Stage.Picture,
        Background = tile.Stage.Stage,
        HighlightObject = tile.Rays.Object,
        CheckboxObject = tile.Tick.Object,
    });

    /// <summary>A bare stage, for a card.</summary>
    public static UIStatefulMiniReward Create(Spot parent)
    {
        var stage = StagePicture.Create(parent, zoom: 0.7f);
        var rays = Part.Picture(stage, "rays").Covering(0.95f).Turning(14).Object;
        rays.SiblingIndex = 0;
        return stage.Object.Add(new UIStatefulMiniReward
        {
            IconImage = stage.Picture,
            Background = stage.Stage,
            HighlightObject = rays,
            CheckboxObject = Marker.Create(stage, Tone.Green, "CheckBold").At(Alignment.UpperRight, 8, 8).Object,
        });
    }

    public void SetReward(Reward reward, Func<bool> highlight, Func<bool> isChecked)
    {
        // The closure holds the reward and both conditions, so a later SetReward replaces all
        // three at once. With highlight true and isChecked false, a redraw leaves the rays on and
        // the tick off.
        DoUpdate = () =>
        {
            IconImage.Sprite = reward.GetIcon();
            HighlightObject.SetActive(highlight());
            CheckboxObject.SetActive(isChecked());
        };
        Show();
        Refresh();
    }

    /// <summary>
    /// Before the first SetReward there is nothing to run, and the call does nothing.
    /// </summary>
    public void Refresh() => DoUpdate?.Invoke();
    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);
    public void UpdateBackground(Sprite sprite) => Background.Sprite = sprite;
}
