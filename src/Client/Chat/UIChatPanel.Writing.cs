/*
 * Runs the input row and the sending of lines. The write key toggles the row, and the send key
 * takes the text past the suspension warning, the sanitizer and the cooldown before it goes out. A
 * refused text stays in the field, since the callback that empties it runs only after a send.
 * ShowInputRow keeps the keys, the row and the height of the messages in step with
 * _isKeyboardShowed.
 */
using Client.Hud.Prompts;
using Client.Widgets;
using Engine.Interface;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Sounds;

namespace Client.Chat;

public sealed partial class UIChatPanel
{
    public Key StartTypingButton = null!;
    public SceneObject InputObject = null!;
    public TextField InputText = null!;
    public Key InputSendButton = null!;

    private bool _isKeyboardShowed;
    private Timestamp _lastMessageSent;

    public static int MessageCharacterLimit => Parameters.Current.Chat.SendMessageCharacterLimit;

    /// <summary>
    /// Positive while the player has to wait. With a cooldown of 5 seconds, a send at 100 and the
    /// time at 102, 3 seconds are left.
    /// </summary>
    public QelTimespan RemainingMessageCooldown =>
        _lastMessageSent + Parameters.Current.Chat.SendMessageCooldown - Timekeeper.CurrentPhysicsStamp;

    public void OnChatClick()
    {
        Log.Line("Keyboard click");
        Key.PassOverDoubleClick();
        Play(UIAudioTypes.Tap);
        InteractInAppKeyboard();
    }

    public void InteractInAppKeyboard()
    {
        // While suspended, the row is toggled in neither direction.
        if (Player.Chat.IsSuspended) return;

        HideContextMenu();
        ShowInputRow(!_isKeyboardShowed);
        if (_isKeyboardShowed) InputText.Edit();
    }

    public void OnInAppKeyboardSendClick()
    {
        // It may have come while the chat was open. The line stays until the player has read it.
        if (Player.Chat.ShouldShowSuspensionWarning())
        {
            // Edit goes along as onAccept, so the player is back in his line once he has
            // acknowledged the warning.
            ShowWarningPanel(InputText.Edit);
            return;
        }

        SendTextMessage(InputText.Text, () => InputText.Text = "");
        InputText.Edit();
    }

    /// <summary>Ends the writing, so that what is still being typed goes nowhere.</summary>
    public void DropLine()
    {
        InputText.Text = "";
        ShowInputRow(false);
    }

    /// <summary>The line shows when the server has sent it back.</summary>
    public void SendTextMessage(string text, Action? onSend)
    {
        // The checks below look at the sanitized text, so a line of nothing but spaces ends here
        // without a prompt and without starting the cooldown.
        text = TextSanitizer.SanitizeInputField(InputText, text, searchFallbacks: true, removeNewLines: true, tryAddChar: true, doTrim: true);
        if (string.IsNullOrWhiteSpace(text)) return;
        if (RemainingMessageCooldown.IsPositive)
        {
            PromptCooldown();
            return;
        }

        // Set only after the checks, so that a refused attempt does not lengthen the wait. A
        // channel must be selected by now.
        _lastMessageSent = Timekeeper.CurrentPhysicsStamp;
        Send.ChatMessage(Player.Chat.Selected!.ID, text);
        Play(UIAudioTypes.ChatMessageSent);
        MessagePanel.MessagesLoopList.LoopListView.MoveToStart();
        onSend?.Invoke();
    }

    private void PromptCooldown()
    {
        // Rounded to whole seconds: 2.6 left reads as 3, and 0.4 as 0.
        var text = Term.Of("General/CHAT_MESSAGE_SEND_COOLDOWN_PARAM_0", (int)MathF.Round(RemainingMessageCooldown.Seconds)).Text;
        UIPromptManager.Prompt(
            text, updatePos: false, UIPromptBase.MoveDirection.Up, showDuration: 0.5f, fadeDuration: 0.5f, moveAmount: new(0, 20), fontSize: 30);
    }

    private void ShowInputRow(bool isShown)
    {
        _isKeyboardShowed = StartTypingButton.IsChosen = isShown;
        // Read again at each toggle, so a changed limit takes effect the next time the row opens
        // or closes.
        InputText.CharacterLimit = MessageCharacterLimit;
        InputObject.SetActive(isShown);
        MessagePanel.ResizeChatForInAppKeyboard(isShown);

        // Enter first opens the row, and then sends what stands in it.
        Frame.MainKey = isShown ? InputSendButton : StartTypingButton;
    }
}
