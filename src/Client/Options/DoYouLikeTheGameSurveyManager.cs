/*
 * Runs the opinion question from choice to thanks. When the world is ready, Init asks the review
 * service for a review token if the player hasn't yet chosen to rate. A level's survey is picked
 * by TrySetDYLGObjectConfigurationForLevel, and ShowSurveyDialog then shows it with the yes and no
 * handlers. Either answer opens its own page and starts a routine that waits for open pages to
 * close before it shows the thanks. Closing a panel or tapping OK sets SurveyAnswered again, which
 * is what a waiting caller can watch.
 */
using Client.Flows;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Services.Pages;
using Client.Services.Platform;
using Client.Startup;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.Catalog;
using Simulation.Model;
using Simulation.Players;

namespace Client.Options;

/// <summary>Asks at some levels whether the player likes the game: yes leads to a review, no to the help page.</summary>
public sealed class DoYouLikeTheGameSurveyManager : SceneSingleton<DoYouLikeTheGameSurveyManager>
{
    /// <summary>The question comes only when it is forced.</summary>
    public bool dontShowRate;

    /// <summary>
    /// Replaced at each lookup for a level; the question and the later thanks both take their texts
    /// from it.
    /// </summary>
    private ObjectParams.DoYouLikeTheGameSurveyObjectConfiguration? _current;
    /// <summary>
    /// Null until the request has succeeded, and null again after one launch, so a token serves
    /// once.
    /// </summary>
    private string? _playReviewInfo;

    /// <summary>Nothing waits for the player any more.</summary>
    public bool SurveyAnswered { get; private set; } = true;

    /// <summary>
    /// False under dontShowRate, although ShowSurveyDialog(true) can still bring the question.
    /// </summary>
    public bool ShowDYLGSurveyForCurrentLevel => _current is not null && !dontShowRate;

    private static int Level => PlayerData.Client!.LevelInfo.Level;

    /// <summary>
    /// A dialog that was never created counts as closed, because the patterns don't match null.
    /// </summary>
    private static bool IsPageOpen =>
        UIDialog.IsShowingDialog || ReaderDialog.Current is { IsVisible: true } || UICustomerSupportDialog.Current is { IsVisible: true }
        || UIManager.GenericDialog.IsVisible;

    public void Init()
    {
        Logger.Log("DYLTG init ");
        // Without a player, or once he has chosen to rate, no token is requested and
        // SurveyAnswered keeps its value.
        if (PlayerData.Client is not { AppReviewPromptedRateSelected: false }) return;

        SurveyAnswered = false;
        StartRoutine(PrepareReviewFlow());
    }

    public void TrySetDYLGObjectConfigurationForLevel(int level)
    {
        // Under dontShowRate the lookup is skipped and the earlier choice stays.
        if (!dontShowRate) _current = ObjectParams.Current.DoYouLikeTheGameSurveyObjectConfigurations.Find(entry => entry.LevelOfAppearance == level);
    }

    public void ShowSurveyDialog(bool forceDialog)
    {
        if (dontShowRate && !forceDialog)
        {
            Logger.Log("DYLTG dont rate ");
            return;
        }
        // A forced question needs no matching level: it borrows the first configured survey. With
        // an empty list there is still none, and the method leaves before it touches
        // SurveyAnswered.
        if (forceDialog) _current ??= ObjectParams.Current.DoYouLikeTheGameSurveyObjectConfigurations.FirstOrDefault();
        if (_current is not { } survey) return;

        SandboxData.Client!.SendEvent.AppReviewPrompted();
        SurveyAnswered = false;
        // The level-up waits for the answer, so the question must not be dropped.
        UIDialog.FinishAnyShow();
        QelLibUIManager.Preset.Show_CharacterPanel_DoYouLikeTheGame(
            survey.TitleText, survey.ContentText, survey.YesButtonText, survey.NoButtonText, survey.Character, survey.SurveyCharacterPose,
            YesButtonTapped, NoButtonTapped, FeedbackDialogClosed);
    }

    public void YesButtonTapped()
    {
        // The review and the thanks run as two separate routines; the thanks don't wait for the
        // review's result, only for open pages.
        OpenRatingURL();
        AnalyticsManager.Like(Level, true);
        SandboxData.Client!.SendEvent.AppReviewRateSelected();
        StartShowThanksForFeedbackDialog();
    }

    public void NoButtonTapped()
    {
        UICustomerSupportDialog.Instance.Show();
        AnalyticsManager.Like(Level, false);
        StartShowThanksForFeedbackDialog();
    }

    public void OkButtonTapped() => SurveyAnswered = true;

    public void FeedbackDialogClosed()
    {
        SurveyAnswered = true;
        QelLibUIManager.Instance.CharacterPanel.Hide();
    }

    public void OpenRatingURL() => StartRoutine(LaunchReviewFlow());
    public void StartShowThanksForFeedbackDialog() => StartRoutine(ShowThanks());
    public static void FallbackAndroidRate() => App.OpenAddress(PageAddress.About);

    [Screen(ScreenOrder.Messages)]
    private static DoYouLikeTheGameSurveyManager Create(Spot parent) => Part.Add<DoYouLikeTheGameSurveyManager>(parent, "opinion");

    [WorldReady(LoadStep.Survey)]
    private static void Prepare() => Current?.Init();

    private IEnumerator<Wait?> PrepareReviewFlow()
    {
        var request = OutsideServices.Reviews.RequestReviewFlow();
        yield return request;

        // A failed request only leaves the token null; the yes answer then opens the web page
        // instead.
        _playReviewInfo = request.IsCompletedSuccessfully ? request.Result : null;
        if (_playReviewInfo is null) Logger.LogError("DYLTG GetReviewFlow Error");
    }

    private IEnumerator<Wait?> LaunchReviewFlow()
    {
        if (_playReviewInfo is null)
        {
            // So it is for everybody who says yes a second time.
            Logger.LogWarning("DYLTG StartReviewFlow playReviewInfo is null ");
            FallbackAndroidRate();
            yield break;
        }
        Logger.Log("DYLTG StartReviewFlow launchFlowOperation ");
        var launch = OutsideServices.Reviews.LaunchReviewFlow(_playReviewInfo);
        yield return launch;
        Logger.Log("DYLTG StartReviewFlow yielded ");

        // Dropped whatever the outcome, before the result is checked, so the next yes takes the
        // branch above.
        _playReviewInfo = null;
        // Both must hold: the task ended without error and it returned true. A completed launch
        // that returned false also opens the page.
        if (launch is { IsCompletedSuccessfully: true, Result: true }) yield break;

        Logger.LogError("DYLTG StartReviewFlow error ");
        FallbackAndroidRate();
    }

    /// <summary>
    /// The loop yields before its first check, so at least one frame passes even when no page is
    /// open.
    /// </summary>
    private IEnumerator<Wait?> ShowThanks()
    {
        // The question hides itself in this frame, and a page that the answer has opened is read first.
        do yield return null;
        while (IsPageOpen);

        if (_current is not { } survey) yield break;
        // The same panel with one key: the second text and its handler are null, and both OK and
        // closing mark the survey as answered.
        QelLibUIManager.Preset.Show_CharacterPanel_DoYouLikeTheGame(
            survey.TitleText, survey.FeedbackText, "General/OK_TEXT", null, survey.Character, survey.FeedbackCharacterPose,
            OkButtonTapped, null, FeedbackDialogClosed);
    }
}
