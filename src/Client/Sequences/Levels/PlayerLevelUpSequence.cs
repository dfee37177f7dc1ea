/*
 * Runs the level-up dialog from shield to final OK, and afterwards settles what the new level
 * brings. CompleteSequence frees the stage, reports the level and starts CompleteSequenceLate on
 * the manager. That routine waits for offers, open dialogs and the survey in turn, then tries an
 * area's opening, another level-up or a bundle prompt, and runs the tutorial's hooks last.
 * IsBetweenSequences is set for as long as it waits.
 */
using Client.DailyRewards;
using Client.Flows;
using Client.Interface.Dialogs;
using Client.Options;
using Client.Rewards;
using Client.Sequences.Returning;
using Client.Sequences.Steps;
using Client.Services.Ads;
using Client.Services.Platform;
using Client.Shopping.Bundles;
using Client.Tutorial;
using Engine.Running;
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Sequences.Levels;

/// <summary>Celebrates the level that the company has just reached, then tells the server and leads on to what the level opens.</summary>
public sealed class PlayerLevelUpSequence : BaseGameplaySequence
{
    private const int OffersOfTheFirstSet = 4, MostFramesForOffers = 60, StarterLevel = 3;
    private const float SurveyPollSeconds = 0.5f;

    /// <summary>
    /// Taken when the sequence is created, so that the steps, the report and the follow-up all
    /// speak of the same level, even after a wait in the queue.
    /// </summary>
    private readonly Parameters.PlayerLevelInfo _level = PlayerData.Client!.LevelInfo;

    /// <summary>
    /// Static hooks would otherwise keep their handlers over a reload.
    /// </summary>
    static PlayerLevelUpSequence() => Statics.AtReload(static () => OnTutorialOnLevelUpTrigger = OnSeaportLevelUpCheckAreaUnlock = null);

    /// <summary>
    /// The question about the ad is put only when the buttons appear: it needs a level with coins
    /// among its rewards and no active tutorial.
    /// </summary>
    public PlayerLevelUpSequence(LevelUpRewardsDialog source) => Steps =
    [
        new LevelUpShieldBringFront(source, _level) { RequireInput = true },
        new LevelUpShieldMoveBack(source),
        new LevelUpCardsMove(source),
        new LevelUpCardsPhase(source),
        new SequenceCallback(() => source.ShowButtons(withAd: !TutorialTrigger.IsActive && LevelUpRewardsDialog.FindCoins(_level) is not null)),
        new LevelUpShowAreaCard(source),
        new SequenceCallback(source.StopAmbient),
        new SequenceCallback(AdManager.PlayerLevelUp),
    ];

    /// <summary>Offers of bundles that the server has sent since the program started.</summary>
    public static int OffersReceived { get; set; }

    /// <summary>Runs once.</summary>
    public static Action? OnTutorialOnLevelUpTrigger { get; set; }

    /// <summary>
    /// Stays set after a call, unlike the hook above, and so runs after each level-up until it is
    /// replaced or cleared.
    /// </summary>
    public static Action? OnSeaportLevelUpCheckAreaUnlock { get; set; }

    /// <summary>The server follows only now.</summary>
    public static void Report(SandboxData sandbox, int level)
    {
        sandbox.SendEvent.PlayerLevelUpCompleted(level);
        sandbox.Player!.MarkAsReported(level);
        // The match is exact: a ruin for level 5 is requested by the report of 5 and not by that
        // of 6, so each level needs its own report.
        foreach (var ruin in sandbox.EntityContainers.Where(ruin => ruin.TypeInfo.UnlockPlayerLevel == level))
            sandbox.SendEvent.EntityContainerCreateRequests(new() { ID = ruin.ID, Requests = [] });
        SocialServicesManager.CheckLevelUpAchievements(level);
        DailyRewardHandler.OnLevelUp();
    }

    public static void SetupTags(IAPSimpleBundleOffer? offer)
    {
        // Without an offer, or with one that has no bundle, nothing is sent.
        if (offer?.Bundle is { } bundle) SandboxData.Client!.SendEvent.UIReminderStart(Parameters.UIReminderType.NewTag, bundle.BundleID);
    }

    public override void StartSequence()
    {
        base.StartSequence();
        QuietenHud();
    }

    public override void CompleteSequence()
    {
        // The next queued sequence may begin in here, so the two checks below look at the stage as
        // it is afterwards: the HUD is restored only if the stage is empty, and revealed unless
        // another level-up has taken over.
        base.CompleteSequence();
        if (!GameSequenceManager.IsExecuting) RestoreHud();
        if (GameSequenceManager.Instance.CurrentSequence is not PlayerLevelUpSequence) Hud?.RevealAll();
        Report(SandboxData.Client!, _level.Level);
        Hud?.Refresh();
        // The manager carries the routine, which goes on after this sequence has left the stage.
        GameSequenceManager.Instance.StartRoutine(CompleteSequenceLate());
    }

    private static IEnumerator<Wait?> WaitForBundleOffer()
    {
        // Ends without waiting if four offers are already there, and gives up after 60 frames,
        // about a second at 60 frames a second, so that missing offers can't hold up the game.
        for (var frames = 0; OffersReceived < OffersOfTheFirstSet && frames < MostFramesForOffers; frames++) yield return null;
    }

    private static IEnumerator<Wait?> AskForOpinion(int level)
    {
        // Without a survey, or with none for this level, the routine ends before its first wait.
        if (DoYouLikeTheGameSurveyManager.Current is not { } survey) yield break;

        survey.TrySetDYLGObjectConfigurationForLevel(level);
        if (!survey.ShowDYLGSurveyForCurrentLevel) yield break;

        survey.ShowSurveyDialog(forceDialog: false);
        while (!survey.SurveyAnswered) yield return Wait.Seconds(SurveyPollSeconds);
    }

    private IEnumerator<Wait?> CompleteSequenceLate()
    {
        var manager = GameSequenceManager.Instance;
        manager.IsBetweenSequences = true;
        if (_level.Level == Parameters.Current.IAPSegmentedBundleOfferMinimumLevel) yield return manager.StartRoutine(WaitForBundleOffer());

        // The question about films must be answered before a flight over the country takes the player's hands away.
        while (UIDialog.IsShowingDialog || UIAdConsentDialog.Current is { IsVisible: true }) yield return null;
        SetupTags(PlayerData.Client!.SimpleBundleOffer);
        // Its waits are handed on one by one, so the lines below run only after the answer.
        for (var asking = AskForOpinion(_level.Level); asking.MoveNext();) yield return asking.Current;
        // Cleared before the next sequence is tried, since from then on IsExecuting tells whether
        // one is running.
        manager.IsBetweenSequences = false;

        var player = PlayerData.Client;
        // The order counts: a level-up is tried only if no area began to open, and the news come
        // only if neither did.
        if (!player.TryBeginAreaUnlockSequence() && !player.TryBeginLevelUpSequence())
        {
            if (!GameSequenceManager.IsExecuting) ShowWhatIsNew(player);
            UIManager.Current?.PlayerLevelUpFunction();
        }

        (var once, OnTutorialOnLevelUpTrigger) = (OnTutorialOnLevelUpTrigger, null);
        // The hook was emptied before this call, so a handler that sets it anew keeps its place
        // for the next level-up.
        once?.Invoke();
        OnSeaportLevelUpCheckAreaUnlock?.Invoke();
        TutorialTrigger.OnLevelUpTrigger?.Invoke();
    }

    private void ShowWhatIsNew(PlayerData player)
    {
        // The cooldown and the setting hold back the daily rewards as well as the bundles.
        if (BundlePopupExperience.IsOnCooldown() || !Parameters.Current.ShowAvailableBundlePromptOnLevelUp) return;

        // At most one opens, and the first match wins: with a starter offer and two themes, level
        // 3 brings the starter and level 4 the themes. A single theme isn't enough, and daily
        // rewards come only when no bundle matches.
        if (player.SimpleBundleOffer is not null) UIBundleView.Current?.Open(BundleType.Simple);
        else if (player.StarterBundleOffer is not null && _level.Level == StarterLevel) UIBundleView.Current?.Open(BundleType.Starter);
        else if (player.ThemeBundleOffers.Count > 1) UIBundleView.Current?.Open(BundleType.Theme);
        else if (_level.Level == Parameters.Current.dailyRewardsParameters.DailyRewardsUnlockedPlayerLevel) UIDailyRewardsPanel.Current?.Show();
    }
}
