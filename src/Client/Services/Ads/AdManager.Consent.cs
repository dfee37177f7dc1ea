/*
 * Asks for tracking permission and for consent to targeting, in that order, and shows the warnings
 * for a missing advertisement. The questions come up either after a level-up, with no reward
 * attached, or when ShowRewarded finds one unanswered. In the second case they work on the pending
 * request in _placement and _adRewardHandler: the answers lead to GiveReward, a cancelled question
 * to OnRewardedAddCancelled, which drops the reward.
 */
using Client.Hud.Prompts;
using Client.PanelKit;
using Client.Services.Platform;
using Client.Widgets;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Services.Ads;

/// <summary>The questions before the first advertisement, and the words when there is none.</summary>
public static partial class AdManager
{
    private const int FirstLevelForTracking = 4, FirstLevelForConsent = 8;

    /// <summary>
    /// False without a player, which also keeps TryInitialize from making a controller.
    /// </summary>
    public static bool AreAllAnswered() =>
        PlayerData.Client is { AdTargetingAnswered: true } && !VeloramaxNative.ShouldRequestTrackingAuthorization();

    /// <summary>The last step of a level-up: whoever has come so far without any advertisement is asked now.</summary>
    public static void PlayerLevelUp()
    {
        if (PlayerData.Client is not { LevelInfo.Level: >= FirstLevelForTracking } player) return;

        // One question per level-up, tracking first: levels 4 to 7 can bring only that one, and
        // from 8 on the consent dialog comes once tracking needs no request.
        if (VeloramaxNative.ShouldRequestTrackingAuthorization()) QelLibUIManager.Preset.Show_TextImagePanel_TrackPrompt(null, null, null);
        else if (player is { LevelInfo.Level: >= FirstLevelForConsent, AdTargetingAnswered: false }) UIAdConsentDialog.Current?.Show(null, null);
    }

    public static void ShowWarningNotAdCountDownActive(QelTimespan remainingTime) => PopRedTextPrompt(
        Term.Of("General/AD_NOT_LOADED_WARNING_WITH_CD_PARAM_0", remainingTime.ToStringLocalizedReadableShortPartial()).Text);

    public static void ShowWarningNotAdAndLimitReached(QelTimespan remainingTime) =>
        PopRedTextPrompt(Texts.Translate("General/AD_NOT_LOADED_WARNING_WITH_CD_LIMITREACHED"));

    private static string RedPromptText(string text) => $"<color=red>{text}</color>";

    private static void PopRedTextPrompt(string text) => UIPromptManager.Prompt(
        RedPromptText(text), updatePos: true, UIPromptBase.MoveDirection.Up, showDuration: 1, fadeDuration: 0.25f, new(0, 15), fontSize: 30);

    /// <summary>
    /// The first callback goes on to the second question; the other two drop the reward and give
    /// analytics different names to tell them apart.
    /// </summary>
    private static void AskForTracking() => QelLibUIManager.Preset.Show_TextImagePanel_TrackPrompt(
        CheckTargetingConsent,
        static () => OnRewardedAddCancelled("trackingauthorizationours"),
        static () => OnRewardedAddCancelled("trackingauthorizationnative"));

    /// <summary>The questions stand in for the first advertisement: whoever has answered gets the reward.</summary>
    private static void CheckTargetingConsent()
    {
        if (PlayerData.Client is { AdTargetingAnswered: true })
        {
            // GiveReward clears the handler as it pays, so one request can't pay twice.
            GiveReward(_placement);
            TryInitialize();
        }
        else UIAdConsentDialog.Current?.Show(static () => GiveReward(_placement), static () => OnRewardedAddCancelled("consentdialog"));
    }
}
