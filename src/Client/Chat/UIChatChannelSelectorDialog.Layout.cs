/*
 * Builds the dialog from top to bottom: a heading and a row for the two alliance channels, a
 * heading and a grid for the languages, and the confirm key. Create only lays out the parts and
 * stores them in the fields; texts, actions and marks of the channel keys come later, from Show.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;

namespace Client.Chat;

public sealed partial class UIChatChannelSelectorDialog
{
    private const float KeyWidth = 294, KeyHeight = 52, KeyGap = 14;

    public static UIChatChannelSelectorDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Chat/CHANNELS_TEXT", "Forum");
        var dialog = frame.Dress(new UIChatChannelSelectorDialog());

        dialog.AllianceChannelsTitle = TextStyle.Heading.Write(frame.Content, "Chat/ALLIANCE_CHANNELS_TEXT");
        var alliance = Part.Row(frame.Content, "alliance", KeyGap);
        dialog.AllianceChannelButtonParent = alliance.Object;
        dialog.AllianceMemberChannelButton = UIChatLanguageButton.Create(alliance, "AccountGroup").Sized(KeyWidth, KeyHeight);
        dialog.AllianceManagementChannelButton = UIChatLanguageButton.Create(alliance, "Crown").Sized(KeyWidth, KeyHeight);

        dialog.GlobalChannelsTitle = TextStyle.Heading.Write(frame.Content, "Chat/GLOBAL_CHANNELS_TEXT");
        // Three keys of 294 and two gaps of 14 make a full row 910 wide.
        var languages = Part.Add<GridLayout>(frame.Content, "languages");
        (languages.CellSize, languages.Spacing) = (new(KeyWidth, KeyHeight), new(KeyGap, KeyGap));
        (languages.Constraint, languages.ConstraintCount) = (GridConstraint.Columns, 3);
        dialog.GlobalChannelButtonParent = languages.Object;
        // Stays hidden as a pattern; Show calls ShowEach on it with the entries.
        dialog.ChatLanguageChannelButtonTemplate = UIChatLanguageButton.Create(languages).Hidden();

        dialog.ConfirmButton = frame.AddMainKey(sign: "CheckBold").Calling(dialog.OnButtonClicked);
        // SetTexts and SetSelectedChannel write the name of the picked channel here.
        dialog.ConfirmButtonText = dialog.ConfirmButton.Caption;
        return dialog;
    }
}
