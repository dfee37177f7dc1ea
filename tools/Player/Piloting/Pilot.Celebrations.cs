using Client.Flows;
using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.PanelKit;
using Client.Rewards;
using Client.Sequences;
using Client.Services.Ads;
using Engine.Running;

namespace Player.Piloting;

// Everything that the game shows by itself: new levels and land, received rewards, the welcome after a start.
public sealed partial class Pilot
{
    private const double LongestCelebration = 180, Impatience = 0.15;

    public bool IsCelebrating => GameSequenceManager.IsExecuting || GameSequenceManager.Current is { IsBetweenSequences: true }
        || ReturnExperienceHandler.IsActive || UIReceivedItemsDialog.Current is { IsBusy: true } || TopScreen is RewardDialogBase;

    private static IBackButtonHandler? TopScreen => BackButtonManager.Current?.Top;
    private static bool IsQuestionOpen => TopScreen is UIAdConsentDialog or UIDialog { AllowBackNavigation: true };

    /// <summary>
    /// Clicks through whatever is being celebrated, and closes what that opens, until the map is free again. It turns the cards but
    /// takes nothing else that is offered: finished orders stay over their towns.
    /// </summary>
    public void ClickThrough()
    {
        if (!IsCelebrating) return;

        var below = TopScreen is ReturnExperienceHandler || GameSequenceManager.IsExecuting ? null : FindScreenBelowRewards();
        for (var end = SecondsPlayed + LongestCelebration; IsCelebrating || TopScreen != below && IsQuestionOpen;)
        {
            if (SecondsPlayed > end) throw Fail("The celebration doesn't end");
            MoveCelebrationOn();
            Play(Impatience);
        }

        Play(Calm);
    }

    /// <summary>The same, but only as far as something that the test wants to answer itself.</summary>
    public void ClickThroughUntil(Func<bool> condition)
    {
        for (var end = SecondsPlayed + LongestCelebration; !condition(); Play(Impatience))
        {
            if (SecondsPlayed > end) throw Fail("The celebration doesn't come to what is awaited");
            MoveCelebrationOn();
        }
    }

    /// <summary>Closes the game whatever it is in the middle of, when the ends need not agree. <see cref="Open"/> starts it again.</summary>
    public void Quit()
    {
        GameLoop.SetPaused(true);
        GatherComplaints();
        CloseClient();
    }

    private static IBackButtonHandler? FindScreenBelowRewards() =>
        BackButtonManager.Current?.Handlers.LastOrDefault(screen => screen is not (UIReceivedItemsDialog or RewardDialogBase));

    private void MoveCelebrationOn()
    {
        switch (TopScreen)
        {
            case RewardDialogBase { FinalOKButton.Object.ActiveInHierarchy: true } cards: Click(cards.FinalOKButton); break;
            case RewardDialogBase: Tap(new(10, _options.Size.Height / 2f)); break;
            case UIDialog { Tweener.IsTweening: true }: break;
            case UIReceivedItemsDialog { AllowBackNavigation: true } received: Click(received.OkButton); break;
            case UIAdConsentDialog: Click("Services/CONSENT_AGREE"); break;
            case QelLibUICharacterPanel { CloseButton.ActiveSelf: true } opinion: Click(opinion.Frame.CloseKey!); break;
            case UIDialog { AllowBackNavigation: true }: Press("Escape"); break;
        }
    }

    /// <summary>The server hears of a level when its cards are done with, and this end has a reward when it is revealed.</summary>
    private void CatchUpWithServer()
    {
        if (GameSequenceManager.IsExecuting) ClickThrough();
        else PlayUntil(() => UIReceivedItemsDialog.Current is not { IsBusy: true, AllowBackNavigation: false });
    }
}
