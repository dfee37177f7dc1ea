/*
 * Builds the consent dialog: Create fills a question frame with the texts and two answer keys, and
 * stores the controls in the dialog, whose tap methods the keys call.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Services.Ads;

public sealed partial class UIAdConsentDialog
{
    [Screen(ScreenOrder.Messages)]
    public static UIAdConsentDialog Create(Spot parent)
    {
        var frame = Frame.Question(parent, "Services/CONSENT_TITLE", Signs.Extra, width: 720);
        var dialog = new UIAdConsentDialog();
        dialog.RewardWithoutFilm = TextStyle.Heading.WriteLines(frame.Content, "Services/CONSENT_REWARD", Alignment.MiddleCenter)
            .Tinted(Palette.Of(Tone.Green));
        TextStyle.Sentence.WriteLines(frame.Content, "Services/CONSENT_DESC", Alignment.MiddleCenter);
        dialog.DisagreeButton = frame.AddKey(Tone.Blue, "Services/CONSENT_DISAGREE").Calling(dialog.OnDisagreeTapped).Button;
        dialog.AgreeButton = frame.AddKey(Tone.Green, "Services/CONSENT_AGREE").Calling(dialog.OnAgreeTapped).Button;
        // Hide does nothing before an answer, so a close key would have no effect.
        frame.CloseKey!.Hidden();
        return frame.Dress(dialog);
    }

    /// <summary>
    /// An action without a cancel action makes the two differ, so the sample includes the reward
    /// line.
    /// </summary>
    [Preview("ad-consent")]
    private static void ShowSample() => Sample.Screen<UIAdConsentDialog>().Show(static () => { }, null);
}
