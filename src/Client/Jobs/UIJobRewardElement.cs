/*
 * Shows the reward of one level as a tile that can be clicked. Set supplies the click callback,
 * and Refresh reads the level's goals from the player and remembers the level, which View later
 * passes to that callback. Until Set has run, a click does nothing.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Jobs;

/// <summary>The reward for a level's jobs: still to come, ready, or taken.</summary>
public sealed class UIJobRewardElement : Component
{
    public RewardTile Tile = null!;
    public Button RewardButton = null!;
    public Label RewardValue = null!;
    public Marker Lock = null!;

    private Action<int>? _onViewReward;
    private int _level;

    public static UIJobRewardElement Create(Spot parent)
    {
        var tile = RewardTile.Create(parent).High(380);
        tile.Rays.Centered(400, 400);
        var element = new UIJobRewardElement { Tile = tile, Lock = Marker.Create(tile, Tone.Grey, "Lock").At(Alignment.UpperLeft, 14, 14, 48, 48) };
        element.RewardValue = TextStyle.Heading.WriteLines(tile.Stage, alignment: Alignment.MiddleCenter).Edged().Across(Edge.Bottom, 4, 68, 10, 10);
        tile.Stage.Picture.Filling(28, 28, 14, 72);
        element.RewardButton = tile.Clickable(element.View);
        return tile.Object.Add(element);
    }

    public void Set(Action<int> onViewReward) => _onViewReward = onViewReward;

    public void Refresh(int level)
    {
        _level = level;
        var player = PlayerData.Client!;
        var goals = player.LevelGoals.GetValueOrDefault(level);
        // A level without goals or without a reward hides the whole tile, and the rest is skipped.
        Object.SetActive(goals?.Reward is not null);
        if (goals?.Reward is not { } reward) return;

        // Taken is tested first, because goals whose reward was collected can be complete as well
        // and would otherwise show as ready.
        var (state, text) = goals switch
        {
            { RewardCollected: true } or { IsRewardShown: true } => (RewardState.Taken, "General/JOBS_PANEL_CLAIMED"),
            { IsComplete: true } => (RewardState.Ready, "General/JOBS_PANEL_CLAIM"),
            _ => (RewardState.ToCome, "General/JOBS_PANEL_INFO"),
        };
        (Tile.Stage.Picture.Sprite, Tile.State) = (reward.GetImage(), state);
        Tile.Amount.Say(text);
        RewardValue.Say(Term.Of(() => reward.GetRewardValue(doShort: true)));
        RewardButton.Interactable = state != RewardState.Taken;
        // The lock means the level itself is not reached: for a player at level 5, an unfinished
        // level 6 has it and an unfinished level 5 does not. The tile stays clickable in both
        // cases.
        Lock.SetActive(state == RewardState.ToCome && player.LevelInfo.Level < level);
    }

    private void View() => _onViewReward?.Invoke(_level);
}
