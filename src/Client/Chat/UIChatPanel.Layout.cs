/*
 * Builds the docked chat panel: the player's own row on top, the messages and the friends in one
 * shared middle, the input row at its lower edge and the keys in the foot. Create makes the panel
 * object first, since the Add methods fill its fields and tie the keys to its handlers. The panel
 * starts with the messages; the friends, the input row, the suspension bar and the invite text are
 * hidden.
 */
using Client.Friends;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Chat;

public sealed partial class UIChatPanel
{
    private const float KeySize = 56;

    [Screen(ScreenOrder.Dialogs)]
    public static UIChatPanel Create(Spot parent)
    {
        var frame = Frame.Dock(parent, "General/CHAT_TEXT", "Forum");
        var panel = frame.Dress(new UIChatPanel { SocialSprite = new("sign/AccountMultiple/teal"), MessagesSprite = new("sign/Forum/teal") });

        var own = CompanyRow.Create(frame.Content);
        own.Second.Hidden();
        Part.Picture(own.Extra, "solid/Trophy/gold").Sized(32, 32);
        (panel.PlayerName, panel.Level, panel.Score) = (own.Name, own.Level, own.Value);
        (panel.PlayerBorder, panel.PlayerLogo) = (own.Border!, own.Logo!);

        // Begins 12 below the company row. Messages and friends both lie in this box, which is why
        // the friends start hidden.
        var middle = Part.Box(frame.Content, "middle").Filling(top: CompanyRow.Height + 12);
        panel.MessagePanel = UIChatMessagesMidPanel.Create(middle);
        panel.FriendPanel = UIChatFriendsMidPanel.Create(middle).Hidden();
        panel.AddInputRow(middle);
        panel.AddFoot(frame.Foot);
        // Must follow AddFoot, which creates the key. ShowInputRow later moves the main key
        // between this one and the send key.
        frame.MainKey = panel.StartTypingButton;

        panel.ContextMenu = UIChatContextMenu.Create(parent);
        panel.ChannelSelectorDialog = UIChatChannelSelectorDialog.Create(parent);
        return panel;
    }

    private void AddInputRow(Spot middle)
    {
        // Takes the lowest 60 of the middle, the same height that ResizeChatForInAppKeyboard takes
        // from the messages.
        var row = Part.Row(middle, "input", 10, Alignment.LowerLeft).Across(Edge.Bottom, 0, UIChatMessagesMidPanel.InputHeight).Hidden();
        InputObject = row.Object;
        InputText = Field.Create(row, "Chat/HINT").High(50).Stretching();
        InputSendButton = Key.CreateSquare(row, Tone.Green, "Send").Sized(KeySize, 50).WithName("Chat/SEND").Calling(OnInAppKeyboardSendClick);
    }

    private void AddFoot(RowLayout foot)
    {
        ChannelSelectionButton = Key.Create(foot, Tone.Blue, sign: "Pound").Wide(210).High(KeySize).Calling(ShowChannelSelectionDialog);
        ChannelSelectionText = ChannelSelectionButton.Caption;
        MuteButton = AddSignKey("Chat/MUTE", OnMuteClick, out MuteIcon);
        ViewChangeButton = AddSignKey("Chat/SWITCH_VIEW", OnViewChangeClick, out ViewChangeImage);
        StartTypingButton = AddWideKey(Tone.Green, "Chat/WRITE", "Pencil", OnChatClick);

        // The write key, this bar and the invite text all stretch over the room that the fixed
        // keys leave, so one of them fills it when the others are hidden. The caption of the bar
        // serves as the timer text.
        var bar = AddWideKey(Tone.Red, "Chat/SUSPENDED", "TimerSand", OnSuspensionTapped).Hidden();
        (SuspendedObject, SuspendedTimerText) = (bar.Object, bar.Caption);
        InviteFriendText = TextStyle.Small.WriteLines(foot, alignment: Alignment.MiddleCenter).Wide(0).Stretching().Hidden();

        Key AddWideKey(Tone tone, Term text, string sign, Action clicked) =>
            Key.Create(foot, tone, text, sign).High(KeySize).Wide(0).Stretching().Calling(clicked);

        // The key is made without a sign and gets a picture slot instead, which is handed out so
        // that the caller can keep it in a field.
        Key AddSignKey(string name, Action clicked, out Image sign)
        {
            var key = Key.CreateSquare(foot, Tone.Teal, "").Sized(KeySize, KeySize).WithName(name).Calling(clicked);
            sign = Part.Slot(key.Content, "sign/Forum/teal").Sized(34, 34);
            return key;
        }
    }
}
