/*
 * Builds the support form as a sheet with two text fields, a foot line and a send key wired to
 * SendClicked, where the input is checked and sent.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Running;

namespace Client.Options;

public sealed partial class UICustomerSupportDialog
{
    private const int LongestAddress = 100, LongestMessage = 2000;

    [Screen(ScreenOrder.Dialogs)]
    public static UICustomerSupportDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Pages/HELP_SUPPORT_KEY", "Email", width: 860);
        var dialog = frame.Dress(new UICustomerSupportDialog());
        TextStyle.Sentence.WriteLines(frame.Content, "Options/SUPPORT_DESC");
        dialog.EmailField = Field.Create(frame.Content, "Options/SUPPORT_EMAIL").High(52);
        dialog.MessageField = Field.Create(frame.Content, "Options/SUPPORT_MESSAGE", isMultiline: true).High(260);
        (dialog.EmailField.CharacterLimit, dialog.MessageField.CharacterLimit) = (LongestAddress, LongestMessage);
        // Left empty here; ShowForm writes the player's ID at each opening.
        dialog.PlayerIDText = TextStyle.Caption.Write(frame.Foot).Stretching();
        frame.AddKey(Tone.Green, "Options/SEND", "Send").Calling(dialog.SendClicked);
        return dialog;
    }

    /// <summary>
    /// ShowForm and not Show, which would open the help page instead.
    /// </summary>
    [Preview("options-support")] private static void ShowSample() => Sample.Screen<UICustomerSupportDialog>().ShowForm();
}
