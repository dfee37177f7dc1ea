/*
 * Fills the one shared CharacterPanel with fixed sets of localized texts; without a manager
 * instance the calls do nothing.
 */
using Simulation.Localization;

namespace Client.Interface.PanelKit;

public sealed partial class QelLibUIManager
{
    /// <summary>Whole panels with their words.</summary>
    public static class Preset
    {
        public static void Show_CharacterPanel_NetworkError() => Instance?.CharacterPanel.Show(
            LocalizedTerms.General.CONNECTION_PROBLEM_TITLE, LocalizedTerms.General.CONNECTION_PROBLEM_TEXT, LocalizedTerms.General.OK_TEXT,
            action: null, isCloseable: false, closeOnClick: true);

        /// <summary>
        /// Hides the panel whatever it shows just then, since the agreement uses the same one.
        /// </summary>
        public static void Hide_CharacterPanel_NetworkError() => Instance?.CharacterPanel.Hide();

        /// <summary>
        /// Without an instance onAccept isn't handed on, so the caller gets no answer.
        /// </summary>
        public static void Show_CharacterPanel_EulaAgreement(Action onAccept) => Instance?.CharacterPanel.Show(
            LocalizedTerms.General.USER_AGREEMENT_TITLE_ACCEPT_INFO, LocalizedTerms.General.USER_AGREEMENT_CONTENT_ACCEPT_INFO,
            Texts.Translate("UI/USER_AGREEMENT_ACCEPT_AND_PLAY_TEXT"), onAccept, isCloseable: false, closeOnClick: true);
    }
}
