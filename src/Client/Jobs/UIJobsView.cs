/*
 * Shows one level's jobs and leads the player through taking its reward. OnEnabled chooses a level
 * and View stores it in _viewedLevel, against which progress events are checked. A click on the
 * reward opens a panel; claiming goes through OnCollectReward, which either collects at once or
 * asks whether to use the reward now or keep it. Init must run before the view is used, as it sets
 * the level range and the tile's callback.
 */
using Client.Hud;
using Client.PanelKit;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Jobs;

/// <summary>The jobs of one level, and their reward. It opens at a level whose reward is ready, or else at the first whose reward hasn't been taken.</summary>
public sealed partial class UIJobsView : Component
{
    public UIJobItem JobTemplate = null!;
    public UIJobRewardElement RewardElement = null!;
    public UIProgressElement TotalProgress = null!;
    public Label LevelText = null!;
    public Label Hint = null!;

    private int _firstLevel, _lastLevel, _viewedLevel;

    private static PlayerData Player => PlayerData.Client!;
    private static SandboxEventSender SendEvent => SandboxData.Client!.SendEvent;

    public void Init()
    {
        // The index in the list is the level, and levels without jobs are null entries.
        var jobs = Parameters.Current.Jobs;
        (_firstLevel, _lastLevel) = (jobs.FindIndex(static level => level is not null), jobs.Count - 1);
        RewardElement.Set(OnViewReward);
    }

    /// <summary>Draws the cards anew only if that is the level on show.</summary>
    public void Refresh(int level)
    {
        // The tile is redrawn for the viewed level whatever level was passed in; only the cards
        // depend on it.
        RewardElement.Refresh(_viewedLevel);
        if (level == _viewedLevel) RefreshJobs(Find(level), level);
    }

    /// <summary>Lorries arrive while it is open. Closed, it is drawn when it opens.</summary>
    public void Refresh(GoalSystem.Goals goals, int level)
    {
        if (Object.ActiveInHierarchy) Refresh(level);
    }

    protected override void OnCreated() => GoalManager.OnJobProgressEvent += Refresh;
    /// <summary>
    /// Without this the event would go on holding the destroyed view and calling it.
    /// </summary>
    protected override void OnDestroyed() => GoalManager.OnJobProgressEvent -= Refresh;

    protected override void OnEnabled()
    {
        if (PlayerData.Client is not null) View(ChooseLevel());
    }

    private static GoalSystem.Goals? Find(int level) => Player.LevelGoals.GetValueOrDefault(level);

    /// <summary>One that was left open comes before the next that isn't paid yet.</summary>
    private static int ChooseLevelAfter(int taken) => Enumerable.Range(1, Math.Max(taken, Player.LevelInfo.Level))
        .FirstOrDefault(level => level != taken && Find(level) is { RewardCollected: false }, taken + 1);

    private int ChooseLevel()
    {
        if (Player.LevelInfo.Level <= _firstLevel) return _firstLevel;

        var highest = Math.Min(_lastLevel, Player.LevelInfo.Level);
        var open = Enumerable.Range(1, highest).Where(static level => Find(level) is { RewardCollected: false }).ToList();
        // If 4, 5 and 6 are open and only 5 can be collected, this gives 5. If none can be
        // collected it gives 4, the first open one, and if none is open, the highest level
        // reached.
        return open.FirstOrDefault(static level => Find(level)!.CanCollectReward, open.FirstOrDefault(highest));
    }

    /// <summary>
    /// The field is assigned before Refresh runs, so the levels match there and the cards are drawn
    /// as well as the tile.
    /// </summary>
    private void View(int level) => Refresh(_viewedLevel = Math.Min(level, _lastLevel));

    private void RefreshJobs(GoalSystem.Goals? goals, int level)
    {
        LevelText.Say(Term.Of("General/LEVEL_VALUE_TEXT_PARAM_0", level));
        JobTemplate.ShowEach(goals?.GoalList ?? [], static (card, job) => card.Set(job));
        // A level without goals shows an empty list and 0 of 0.
        TotalProgress.Set(goals?.CompletedCount ?? 0, goals?.RequirementCount ?? 0, UIProgressElement.ShortFromThousands);
        Hint.Say(goals switch
        {
            { RewardCollected: true } => Player.LevelInfo.Level < _lastLevel ? "Jobs/HINT_TAKEN" : "Jobs/HINT_ALL_TAKEN",
            { IsComplete: true } => "Jobs/HINT_DONE",
            _ => "Jobs/HINT",
        });
    }

    private void OnViewReward(int level)
    {
        if (Find(level) is not { Reward: { } reward } goals) return;

        var panel = QelLibUIManager.Instance.RewardPanel;
        panel.SetData(goals.CanCollectReward
            ? new()
            {
                Title = "General/CLAIM_TEXT",
                Rewards = { reward },
                Buttons = { GetUIButton_Text("General/CLAIM_REWARD_TEXT", Claim, UniversalButtonType.Green) },
            }
            : new()
            {
                Title = goals.RewardCollected ? "General/DAILYRREWARDS_INFOPANEL_TITLE_CLAIMED" : "General/DAILYREWARDS_INFOPANEL_TITLE_UPCOMING",
                Rewards = { reward },
                Buttons = { GetUIButton_OK(() => panel.Hide(), UniversalButtonType.Green) },
            });
        panel.Show();

        void Claim()
        {
            // This panel goes away before the next step, which may open the item panel.
            panel.InstantHide();
            // Checked again at the click, since the state may have changed while the panel was
            // open.
            if (goals.CanCollectReward) OnCollectReward(level, goals, reward);
        }
    }

    private void OnCollectReward(int level, GoalSystem.Goals goals, Reward reward)
    {
        if (!reward.IsInstantReward())
        {
            AskWhenToUse(level, goals, reward);
            return;
        }

        Collect(level);
    }

    private void Collect(int level)
    {
        SendEvent.CollectGoalsReward(level);
        // Moves on only to a level the player has reached: after taking 4 at level 4 the next is
        // 5, so the view stays on 4.
        if (ChooseLevelAfter(level) is var next && next <= Player.LevelInfo.Level) View(next);
    }

    private void AskWhenToUse(int level, GoalSystem.Goals goals, Reward reward)
    {
        var panel = QelLibUIManager.Instance.ItemPanel;
        panel.SetData(new()
        {
            Title = "General/GOALS_TEXT",
            Description = Term.Of(() => reward.GetRewardValue(doShort: true)),
            Rewards = { reward },
            Buttons = { QelLibUIParamButtons.Inventory.GetUIButton_InventoryUseLater(Keep), GetUIButton_UseNow(UseNow, UniversalButtonType.None) },
        });
        panel.Show();

        void Keep()
        {
            // The reward is kept before the panel hides, because the claim effect starts from the
            // panel's icon.
            if (goals.CanCollectReward) KeepForLater(level, goals, reward, panel.Icon.Object);
            panel.Hide();
        }

        void UseNow()
        {
            panel.InstantHide();
            if (!goals.CanCollectReward) return;

            Collect(level);
            AudioManager.Current?.PlayOneShot(reward.GetClip());
        }
    }

    private void KeepForLater(int level, GoalSystem.Goals goals, Reward reward, SceneObject icon)
    {
        // The item goes into the inventory by its own event, so the goals are then only marked as
        // collected instead of being sent through CollectGoalsReward. The reward must be
        // convertible to an item here.
        SendEvent.InventoryEntityAdd(reward.GetRewardAsItem()!, isSupportGift: false);
        reward.InvokeClaimEffect(icon, toInventory: true);
        SendEvent.MarkAsCollectedGoalsReward(level);
        // Set before View, so that choosing and drawing already see this level as taken.
        goals.RewardCollected = true;
        View(ChooseLevelAfter(level));
        ResourceUIHandler.Current?.ContractIcon.Refresh();
    }
}
