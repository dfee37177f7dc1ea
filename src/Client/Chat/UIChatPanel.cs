/*
 * Switches the chat dialog between a channel's lines and the friends view, and keeps its header,
 * mute key, input row and suspension notice in step with the client's player data. Other code
 * reaches the panel through the static Raise methods, whose events it subscribes to on creation
 * and leaves on destruction. ShowMessagePanel and ShowSocialPanel both set _viewState before
 * HandleViewChanged, which draws the view key and the bottom row from it. Choosing a channel sends
 * the choice as an event and then redraws. A routine started with each show looks once a second
 * for a change of suspension.
 */
using Client.Flows;
using Client.Friends;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Logs;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Catalog;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Chat;

/// <summary>The chat, at the left edge: the lines of a channel, or the player's friends.</summary>
public sealed partial class UIChatPanel : UIDialog<UIChatPanel>
{
    public static readonly PrefsEntry<bool> ChatGeneralMuted = new("ChatGeneralMute");

    public UIChatFriendsMidPanel FriendPanel = null!;
    public UIChatMessagesMidPanel MessagePanel = null!;
    public LevelMark Level = null!;
    public Label Score = null!;
    public Label PlayerName = null!;
    public Image PlayerBorder = null!;
    public UICompanyLogoElement PlayerLogo = null!;
    public Key ChannelSelectionButton = null!;
    public Label ChannelSelectionText = null!;
    public Key ViewChangeButton = null!;
    public Image ViewChangeImage = null!;
    public Sprite SocialSprite = null!, MessagesSprite = null!;
    public Key MuteButton = null!;
    public Image MuteIcon = null!;
    public Label InviteFriendText = null!;
    public SceneObject SuspendedObject = null!;
    public Label SuspendedTimerText = null!;
    public UIChatContextMenu ContextMenu = null!;
    public UIChatChannelSelectorDialog ChannelSelectorDialog = null!;

    /// <summary>
    /// _isMuted mirrors the stored ChatGeneralMuted. _isSuspended is the state the bottom row was
    /// last drawn with, so that TimedUpdate can tell when the player's real state has moved on.
    /// </summary>
    private bool _isMuted, _isSuspended;
    private ViewState _viewState;

    public delegate void MessageReceived(string channelID, string playerID);

    public static event MessageReceived? OnMessageReceived;
    public static event Action? OnMessagePanelRefresh;
    public static event Action? OnSocialPanelRefresh;

    public enum ViewState { Messages, Friends }

    /// <summary>Once, when it opens the next time.</summary>
    [NotAuthored] public Action? OnShowPanel { get; set; }

    /// <summary>
    /// Needs a client player. HandleMessageReceived checks for one before it gets here, because
    /// messages may come in while there is none.
    /// </summary>
    private static PlayerData Player => PlayerData.Client!;
    private static SandboxEventSender Send => SandboxData.Client!.SendEvent;

    public static void RaiseMessageReceived(string channelID, string playerID) => OnMessageReceived?.Invoke(channelID, playerID);
    public static void RaiseMessagePanelRefresh() => OnMessagePanelRefresh?.Invoke();
    public static void RaiseSocialPanelRefresh() => OnSocialPanelRefresh?.Invoke();

    /// <summary>
    /// A line is worth a sound only if chat isn't muted, someone else wrote it, the player hasn't
    /// blocked that author, and it belongs to the selected channel.
    /// </summary>
    public static bool ShouldNotifyMessage(string channelID, string playerID) =>
        !ChatGeneralMuted.Value && playerID != Player.ID && !Player.Social.BlocksOut.ContainsKey(playerID)
        && channelID == Player.Chat.Selected?.ID;

    public override void Show(bool visualize = true)
    {
        // The action is cleared before it runs, so one that sets OnShowPanel again keeps its new
        // value for the following opening. It also runs before the view is chosen below, so it can
        // still decide which one opens.
        var onShow = OnShowPanel;
        OnShowPanel = null;
        onShow?.Invoke();

        MessagePanel.Init();
        UpdateHeader();
        UpdateTexts();
        // _viewState outlives hiding, so the panel reopens in the view it was left in. The first
        // time that is Messages, the enum's zero value.
        if (_viewState == ViewState.Friends) ShowSocialPanel(UIChatFriendsMidPanel.FriendTab);
        else ShowMessagePanel();
        UpdateMuteIcon();
        base.Show(visualize);
    }

    public override void Hide(bool visualize = true)
    {
        HideContextMenu();
        base.Hide(visualize);
    }

    public override void InstantHide(bool visualize = true)
    {
        HideContextMenu();
        base.InstantHide(visualize);
    }

    public void Escape() => BackButtonManager.Current?.NavigateBack();

    public void ShowMessagePanel()
    {
        _viewState = ViewState.Messages;
        MessagePanel.Show();
        FriendPanel.Hide();
        HandleViewChanged();
    }

    public void ShowSocialPanel(int tab)
    {
        _viewState = ViewState.Friends;
        MessagePanel.Hide();
        FriendPanel.Show(tab);
        HandleViewChanged();
    }

    public void OnViewChangeClick()
    {
        Play(UIAudioTypes.Tap);
        if (_viewState == ViewState.Messages) ShowSocialPanel(UIChatFriendsMidPanel.FriendTab);
        else ShowMessagePanel();
    }

    public void OnMuteClick()
    {
        Log.Line("Mute click");
        // The field and the stored value must change together: ShouldNotifyMessage reads the
        // stored one, the icon and the sound below read the field. From false, both become true,
        // and ToggleOn plays.
        ChatGeneralMuted.Value = _isMuted = !_isMuted;
        Log.Line($"IsMuted: {_isMuted}");
        UpdateMuteIcon();
        Play(_isMuted ? UIAudioTypes.ToggleOn : UIAudioTypes.ToggleOff);
        ResourceUIHandler.Current?.UpdateChatBadgeCallback();
    }

    public void ShowChannelSelectionDialog()
    {
        HideContextMenu();
        // Sorted by translated name in ordinal order, so capitals come before small letters and
        // accented letters after z, the same on each machine.
        var languages = Parameters.Current.Languages
            .Where(static language => language.IsGeneral)
            .Select(static language => language.GetIDTranslation())
            .OrderBy(static language => language.Translation, StringComparer.Ordinal);
        // The first callback reads SelectedChannel when the dialog calls it, not now, so a choice
        // made in the dialog counts.
        ChannelSelectorDialog.Show(
            () => SelectChannel(ChannelSelectorDialog.SelectedChannel), closeOnClick: true, [.. languages.Select(GetEntry)]);

        (string, Action, bool) GetEntry(Parameters.IDTranslation language)
        {
            // A general channel has its language's ID as its own, which is why the two can be
            // compared for the mark below. This runs for each listed language as the dialog opens,
            // also for those the player never picks.
            var channel = ChatManager.Client.GetOrCreate(language.ID);
            return (language.Translation, Choose, Player.Chat.Selected?.ID == language.ID);

            void Choose() => ChannelSelectorDialog.SetSelectedChannel(channel, language.Translation);
        }
    }

    public void SelectChannel(ChatData? channel)
    {
        // Without a channel nothing is sent, played or redrawn, and the present selection stays.
        if (channel is null)
        {
            Logger.LogError("cannot select null channel");
            return;
        }

        // The event that selects the channel goes out before the redraw, which is there to show
        // the new selection.
        Send.ChatSelect(channel);
        Play(UIAudioTypes.ChatChannelSelect);
        UpdateMessageList();
    }

    /// <summary>
    /// Reached from SelectChannel and from OnMessagePanelRefresh. An open context menu belongs to a
    /// row of the list as it was, so it goes too.
    /// </summary>
    public void UpdateMessageList()
    {
        MessagePanel.UpdateChannel();
        HideContextMenu();
        UpdateChannelName();
        ResourceUIHandler.Current?.UpdateChatBadgeCallback();
    }

    protected override void OnDialogCreated()
    {
        // A stored choice wins. On the first run there is none, and the default, not muted, is
        // written so that the key exists from then on.
        if (ChatGeneralMuted.HasKey()) _isMuted = ChatGeneralMuted.Value;
        else ChatGeneralMuted.Value = _isMuted;
        // Both middle panels get their owner before the events are subscribed, since the handlers
        // call straight into them.
        FriendPanel.Init(this);
        MessagePanel.Init(this);

        // These events are static and would keep a destroyed panel alive and go on calling it. A
        // subscription added here needs its counterpart in OnDestroyed.
        OnMessageReceived += HandleMessageReceived;
        OnMessagePanelRefresh += UpdateMessageList;
        OnSocialPanelRefresh += FriendPanel.ForceRefresh;
        AllianceEventHandling.AllianceChatSystemMessageReceived += MessagePanel.RefreshContent;
        DynamicScoreData.OnScoreUpdate += SetScore;
        PlayerData.OnPlayerLevelChanged += SetLevel;
    }

    protected override void OnDestroyed()
    {
        // Removal finds a handler by its target and method, so FriendPanel and MessagePanel must
        // still be the objects they were in OnDialogCreated.
        OnMessageReceived -= HandleMessageReceived;
        OnMessagePanelRefresh -= UpdateMessageList;
        OnSocialPanelRefresh -= FriendPanel.ForceRefresh;
        AllianceEventHandling.AllianceChatSystemMessageReceived -= MessagePanel.RefreshContent;
        DynamicScoreData.OnScoreUpdate -= SetScore;
        PlayerData.OnPlayerLevelChanged -= SetLevel;
    }

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);
        // On the frame, it ends when that is hidden.
        Frame.StartRoutine(UpdateEverySecond());
    }

    protected override void OnLanguageChanged()
    {
        // A hidden panel can wait, because Show writes the texts again.
        if (IsVisible) UpdateTexts();
    }

    private static void Play(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);

    private void HandleMessageReceived(string channelID, string playerID)
    {
        // Before chat is unlocked a message neither sounds nor redraws the list.
        if (PlayerData.Client is not { } player || player.LevelInfo.Level < Parameters.Current.Chat.UnlockPlayerLevel) return;

        if (ShouldNotifyMessage(channelID, playerID)) Play(UIAudioTypes.ChatMessageReceived);
        // Decided apart from the sound: with chat muted, a line in the selected channel is still
        // drawn.
        if (channelID == player.Chat.Selected?.ID) MessagePanel.RefreshContent();
    }

    private void HandleViewChanged()
    {
        HideContextMenu();
        ViewChangeImage.Sprite = _viewState == ViewState.Messages ? SocialSprite : MessagesSprite;
        UpdateBottomButtons();
    }

    /// <summary>
    /// Name, border and logo are read only when the panel is shown. Score and level also follow
    /// their events afterwards.
    /// </summary>
    private void UpdateHeader()
    {
        PlayerName.Text = Player.HasGeneratedCompanyName ? Player.CompanyName : Texts.Translate("General/TOOLTIP_COMPANY_SCORE");
        PlayerName.PaintFor(Player.Border);
        Score.PaintFor(Player.Border);
        PlayerBorder.Sprite = Player.Border.ObjectInfo.Sprite;
        PlayerLogo.SetLogoData(Player.CompanyLogo);
        SetScore(Player.CompanyValue.GetRealtimeScore(Player));
        SetLevel(Player.LevelInfo.Level);
    }

    private void SetScore(long score) => Score.Text = LocalizationHelper.FormatLong(score);
    private void SetLevel(int level) => Level.Level = level;
    private void UpdateChannelName() => ChannelSelectionText.Text = UIChatChannelSelectorDialog.GetSelectedChannelName();
    private void UpdateMuteIcon() => MuteIcon.Sprite = ObjectParams.Current.GetSprite(_isMuted ? "ChatMuteOff" : "ChatMuteOn");

    private void UpdateTexts()
    {
        UpdateChannelName();
        var rules = Parameters.Current;
        // The text names the first inviter reward, so the configuration must hold at least one.
        InviteFriendText.Say(Term.Of(
            "General/INVITE_FRIEND_RECEIVE_PARAM_0", rules.InviterRewards[0].BundleReward.IntValue, rules.InviteMinimumLevelToClaim));
    }

    /// <summary>
    /// With messages shown, the mute key is there, together with either the typing key or, under
    /// suspension, the notice. With friends shown, only the invitation text is left.
    /// </summary>
    private void UpdateBottomButtons()
    {
        _isSuspended = Player.Chat.IsSuspended;
        var showsMessages = _viewState == ViewState.Messages;
        MuteButton.SetActive(showsMessages);
        StartTypingButton.SetActive(showsMessages && !_isSuspended);
        SuspendedObject.SetActive(showsMessages && _isSuspended);
        InviteFriendText.SetActive(!showsMessages);
        // This only ever closes the input row. Going back to the messages brings the typing key,
        // not an open row.
        if (!showsMessages || _isSuspended) ShowInputRow(false);
    }

    private IEnumerator<Wait?> UpdateEverySecond()
    {
        // Draws first and waits afterwards, so the timer text is right from the routine's first
        // step.
        while (true)
        {
            TimedUpdate();
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>Reports also arrive while the panel is open, and from then on the server takes no line.</summary>
    private void TimedUpdate()
    {
        // Works in both directions: the typing key gives way when a suspension begins and returns
        // when it ends.
        if (Player.Chat.IsSuspended != _isSuspended) UpdateBottomButtons();

        // An expiry 90 seconds ahead shows as that time. Once it has passed, the remainder is
        // negative and the plain word for suspended stands in until the state itself changes.
        var remaining = Player.Chat.SuspensionExpiration - Timekeeper.CurrentPhysicsStamp;
        SuspendedTimerText.Text = remaining.IsNegative ? Texts.Translate("Chat/SUSPENDED") : remaining.ToStringLocalizedReadableShortPartial();
    }
}
