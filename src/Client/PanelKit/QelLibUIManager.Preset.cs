/*
 * Fills the shared panels of the current manager with ready-made messages: connection trouble, the
 * notice before the tracking request, the user agreement and the question whether the player likes
 * the game. A param is built first, then SetData and Show are called, by ShowCharacter for the
 * character panel. Without a current manager no panel is shown. Three of the messages share the
 * character panel, so a new one replaces the last.
 */
using Client.Services.Pages;
using Client.Services.Platform;
using Client.Tutorial;
using Client.Widgets;
using Engine.Application;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.PanelKit;

public sealed partial class QelLibUIManager
{
    /// <summary>Whole panels with their words.</summary>
    public static class Preset
    {
        /// <summary>
        /// Names the server in the text if App.Server is set, and otherwise falls back to the
        /// general text.
        /// </summary>
        public static void Show_CharacterPanel_NetworkError() => ShowCharacter(new()
        {
            Title = "General/CONNECTION_PROBLEM_TITLE",
            Content = App.Server is { } server ? Term.Of("Trouble/NO_ANSWER_PARAM_0", server) : "General/CONNECTION_PROBLEM_TEXT",
            CharacterPosition = CharacterPose.Thinking,
            Buttons = { GetUIButton_OK(Hide_CharacterPanel_NetworkError, UniversalButtonType.Green) },
        });

        /// <summary>Whatever the panel shows just now.</summary>
        public static void Hide_CharacterPanel_NetworkError()
        {
            // The connection may come in the very moment that the panel does.
            Current?.CharacterPanel.FinishShow();
            Current?.CharacterPanel.Hide();
        }

        /// <summary>Says why the system is about to ask.</summary>
        public static void Show_TextImagePanel_TrackPrompt(Action? onResolved, Action? onCancelOurs, Action? onCancelNative)
        {
            if (Current?.TextImagePanel is not { } panel) return;

            // Back navigation is shut off, so the player goes on to the system's request through
            // the Next key.
            panel.SetData(new()
            {
                Title = "General/PREPERMISSION_DIALOG_TITLE",
                Content = "General/PREPERMISSION_DIALOG_TEXT_3",
                AllowBackNavigation = false,
                Buttons = { GetUIButton_Next(Next, UniversalButtonType.Green) },
            });
            panel.Show();

            void Next()
            {
                // The panel starts to close before the system is asked, so that it does not wait
                // behind the request.
                panel.Hide();
                VeloramaxNative.RequestTrackingAuthorization(onResolved, onCancelNative);
            }
        }

        public static void Show_CharacterPanel_EulaAgreement(Action? onAccept)
        {
            ShowCharacter(new()
            {
                Title = "General/USER_AGREEMENT_TITLE_ACCEPT_INFO",
                Content = Term.Of("General/USER_AGREEMENT_CONTENT_ACCEPT_INFO_PARAMS_01", PageAddress.Privacy, PageAddress.Privacy),
                CharacterPosition = CharacterPose.Relaxed,
                DisableButtonOnClick = true,
                IsDimmed = false,
                Buttons = { GetAnswer("UI/USER_AGREEMENT_ACCEPT_AND_PLAY_TEXT", onAccept, UniversalButtonType.Green) },
            });
            // the first start has yet to draw her, and she welcomes the player next
            TutorialDialogCharacter.Prepare(Character.Amy);
        }

        /// <summary>Without a text for no there is only yes. Closing it is left to <paramref name="onClose"/>.</summary>
        public static void Show_CharacterPanel_DoYouLikeTheGame(
            Term titleText, Term contentText, Term yesButtonText, Term? noButtonText, Character character, CharacterPose characterPosition,
            Action? onYes, Action? onNo, Action? onClose)
        {
            // Yes goes in first, because the first key of a panel is the one that Enter may press.
            List<QelLibUIParamBase> answers = [GetAnswer(yesButtonText, onYes, UniversalButtonType.Green)];
            // A null term and one whose text is empty both leave the no key out.
            if (noButtonText is { Text.Length: > 0 }) answers.Add(GetAnswer(noButtonText, onNo, UniversalButtonType.Red));
            ShowCharacter(new()
            {
                Title = titleText,
                Content = contentText,
                Character = character,
                CharacterPosition = characterPosition,
                DisableButtonOnClick = true,
                EnableCloseDialogButtons = true,
                CloseDialogAction = onClose,
                Buttons = answers,
            });
        }

        /// <summary>Makes a key that ends the panel at once, unless its deed has filled the panel anew.</summary>
        private static QelLibUISimpleButtonParam GetAnswer(Term text, Action? action, UniversalButtonType type) => GetUIButton_Text(text, () =>
        {
            var panel = Instance.CharacterPanel;
            // Each filling gives the panel a new list, so comparing references tells whether the
            // action has refilled it. If the action shows the network error here, panel.Buttons is
            // another list and the panel stays open; if it is null or only stores a choice, the
            // list is the same and the panel hides.
            var answered = panel.Buttons;
            action?.Invoke();
            if (panel.Buttons == answered) panel.InstantHide();
        }, type);

        private static void ShowCharacter(QelLibUICharacterParam param)
        {
            if (Current?.CharacterPanel is not { } panel) return;

            // Replaces whatever width the param came with, so these messages share one size.
            param.PanelWidth = (int)QelLibUIWidthPanelType.Medium;
            panel.SetData(param);
            panel.Show();
        }
    }
}
