/*
 * Keeps a picked channel and shows its name on the confirm key until the player presses it. Show
 * fills the keys from the caller's entries and starts from the channel that the player has
 * selected. An alliance key changes the pick through SetSelectedChannel, which clears the marks of
 * the other keys too. Confirming runs the caller's action, which can read SelectedChannel; nothing
 * here writes the pick to the player's data.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Chat;

/// <summary>Lets the player pick a channel. Nothing changes until he confirms.</summary>
public sealed partial class UIChatChannelSelectorDialog : UIDialog
{
    public Label AllianceChannelsTitle = null!, GlobalChannelsTitle = null!;
    public Key ConfirmButton = null!;
    public Label ConfirmButtonText = null!;
    public UIChatLanguageButton ChatLanguageChannelButtonTemplate = null!;
    public SceneObject AllianceChannelButtonParent = null!, GlobalChannelButtonParent = null!;
    public UIChatLanguageButton AllianceMemberChannelButton = null!, AllianceManagementChannelButton = null!;

    /// <summary>
    /// Holds the keys of the latest entries only; the two alliance keys are not among them and are
    /// cleared separately.
    /// </summary>
    private readonly List<UIChatLanguageButton> _languageButtons = [];
    private bool _closeOnClick = true, _isClosable = true;
    private Action? _onConfirm;

    public static string MemberChannelText => Texts.Translate("Alliance/ALLIANCE_TEXT");
    public static string ManagementChannelText => Texts.Translate("Alliance/ALLIANCE_CHAT_MANAGEMENT");

    [NotAuthored] public ChatData? SelectedChannel { get; private set; }
    public override bool AllowBackNavigation => _isClosable;

    public static string GetSelectedChannelName()
    {
        var channelID = PlayerData.Client?.Chat.Selected?.ID ?? "";
        // Management is tested before the broader alliance test, so that its channel gets its own
        // name and not that of the members.
        if (ChatManager.IsAllianceManagement(channelID)) return ManagementChannelText;
        if (ChatManager.IsAllianceRelated(channelID)) return MemberChannelText;

        // A language channel has the ID of its language; an ID that fits no language takes the
        // name of Other.
        return (Parameters.Current.Languages.Find(language => language.ID == channelID) ?? Parameters.Current.Other).GetTranslation();
    }

    /// <summary>
    /// The key list is emptied first, as the callback adds a key for each entry at every opening.
    /// SelectedChannel is read anew, so a pick that was not confirmed is forgotten.
    /// </summary>
    public void Show(Action action, bool closeOnClick, List<(string Text, Action OnClick, bool IsSelected)> entries)
    {
        _languageButtons.Clear();
        ChatLanguageChannelButtonTemplate.ShowEach(entries, (button, entry) =>
        {
            button.SetData(entry.Text, entry.OnClick, entry.IsSelected);
            _languageButtons.Add(button);
        });

        (SelectedChannel, _closeOnClick) = (PlayerData.Client!.Chat.Selected, closeOnClick);
        SetBaseContents(action, "Chat/CHANNELS_TEXT", GetSelectedChannelName(), isCloseable: true);
        ShowAllianceChannels(SelectedChannel?.ID ?? "");
        Show();
    }

    public void SetBaseContents(Action action, Term titleText, string buttonText, bool isCloseable)
    {
        _onConfirm = action;
        SetTexts(titleText, buttonText);
        SetClosable(isCloseable);
    }

    public void SetTexts(Term title, string buttonText)
    {
        Frame.Title.Say(title);
        ConfirmButtonText.Text = buttonText;
    }

    /// <summary>
    /// Frame.Beside, the close key and back navigation follow this one state, so that no way out
    /// stays open when the others are shut.
    /// </summary>
    public void SetClosable(bool state)
    {
        _isClosable = Frame.Beside!.Interactable = state;
        Frame.CloseKey!.SetActive(state);
    }

    public void SetSelectedChannel(ChatData channel, string name)
    {
        SetAllButtonsUnselected();
        (SelectedChannel, ConfirmButtonText.Text) = (channel, name);
    }

    /// <summary>
    /// Looks up the alliance at the press, not at the opening; if there is none by then, the pick
    /// and the text on the confirm key stay.
    /// </summary>
    public void AllianceChannelButtonPressed(bool isManagement, string name)
    {
        if (AllianceData.Client is { } alliance) SetSelectedChannel(ChatManager.Client.GetChat(alliance, isManagement), name);
    }

    public void SetAllButtonsUnselected()
    {
        foreach (var button in _languageButtons) button.SetSelectedState(false);
        AllianceMemberChannelButton.SetSelectedState(false);
        AllianceManagementChannelButton.SetSelectedState(false);
    }

    public void OnButtonClicked()
    {
        // Hides before the action runs, so that the action finds the dialog already dismissed.
        // With closeOnClick false, closing is up to the caller.
        if (_closeOnClick) Hide();
        _onConfirm?.Invoke();
    }

    private void ShowAllianceChannels(string selectedID)
    {
        AllianceMemberChannelButton.SetData(
            MemberChannelText, () => AllianceChannelButtonPressed(false, MemberChannelText), ChatManager.IsAlliance(selectedID));
        AllianceManagementChannelButton.SetData(
            ManagementChannelText, () => AllianceChannelButtonPressed(true, ManagementChannelText),
            ChatManager.IsAllianceManagement(selectedID));

        // Null without an alliance or when the player is not among its members, and then the title
        // and the whole row are hidden. A member who is no manager sees only the first key.
        var member = AllianceData.Client?.Members.GetValueOrDefault(PlayerData.Client!.ID);
        AllianceChannelsTitle.SetActive(member is not null);
        AllianceChannelButtonParent.SetActive(member is not null);
        AllianceManagementChannelButton.SetActive(member is { IsManager: true });
    }
}
