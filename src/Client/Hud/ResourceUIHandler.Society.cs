/*
 * Keeps the alliance's supply counters and the chat badge in step with the player's data, and
 * decides what a press on the chat key opens. ListenToSociety binds the handlers when the instance
 * registers, and StopListeningToSociety takes them off again. The handlers read the current stock
 * from PlayerData.Client, so the data must have changed before an event is raised.
 */
using Client.Chat;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Players;

namespace Client.Hud;

// Shows the state of the alliance and the chat.
public sealed partial class ResourceUIHandler
{
    public void UpdateAllianceCurrencies()
    {
        var stock = PlayerData.Client?.Alliance?.Currencies ?? default;
        Notebooks.UpdateValue(stock.Notebooks);
        Phones.UpdateValue(stock.Phones);
        Laptops.UpdateValue(stock.Laptops);
    }

    /// <summary>
    /// The amount only tells which counters to touch; the value shown is the whole stock. A change
    /// of 5 phones that leaves 12 writes 12 to Phones alone. Without an alliance all three go to
    /// zero.
    /// </summary>
    public void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount)
    {
        var stock = PlayerData.Client?.Alliance?.Currencies;
        if (stock is null || amount.Notebooks != 0) Notebooks.UpdateValue(stock?.Notebooks ?? 0);
        if (stock is null || amount.Phones != 0) Phones.UpdateValue(stock?.Phones ?? 0);
        if (stock is null || amount.Laptops != 0) Laptops.UpdateValue(stock?.Laptops ?? 0);
    }

    /// <summary>
    /// The optional parameters let it serve the chat's event and also be called bare by
    /// RefreshTags.
    /// </summary>
    public void UpdateChatBadgeCallback(string? channelID = null, string? playerId = null) =>
        ChatIcon.SetBadgeCount(ChatHUDElement.IsRestricted || UIChatPanel.ChatGeneralMuted.Value ? 0 : CountUnreadLines());

    /// <summary>Whatever the player has to hear first comes before the chat.</summary>
    public void ShowChatPanel()
    {
        if (ChatHUDElement.IsRestricted || PlayerData.Client is not { } player || UIChatPanel.Current is not { } panel) return;

        // The first case that applies wins. Rules and warning get a callback that opens the chat
        // afterwards; the suspension notice and the friend requests get none.
        if (!player.Chat.IsChatAgreementAccepted) panel.ShowChatRulesPanel(() => panel.Show());
        else if (player.Chat.ShouldShowSuspensionWarning()) panel.ShowWarningPanel(() => panel.Show());
        else if (player.Chat.ShouldShowSuspension()) panel.ShowSuspendedNotifyPanel();
        else if (player.Social.InvitesIn.Count > 0) panel.ShowFriendRequestReceived();
        else if (player.Social.InvitesOutAccepted.Count > 0) panel.ShowFriendRequestAccept();
        else panel.Show();
    }

    /// <summary>Counts the lines of the chosen channel. Notices alone call nobody, and lines of blocked players don't count.</summary>
    private static int CountUnreadLines()
    {
        if (PlayerData.Client is not { Chat.Selected: { } channel } player) return 0;

        var wasOpened = player.Chat.LastSeenMessages.TryGetValue(channel.ID, out var lastSeen);
        // In a channel never opened each line passes the time check; otherwise only later ones do:
        // last seen at 100, a line at 100 is read and one at 110 is not.
        var unread = channel.Messages.FindAll(line => (!wasOpened || line.Timestamp > lastSeen) && !IsSilent(line));
        return unread.Exists(static line => line is ChatUserMessageData) ? unread.Count : 0;

        // The player's own lines are left out only once the channel has been opened.
        bool IsSilent(ChatMessageData line) => line is ChatUserMessageData { Profile.ID: var author }
            && (player.Social.BlocksOut.ContainsKey(author) || (wasOpened && author == player.ID));
    }

    private void ListenToSociety()
    {
        AllianceEventHandling.AllianceCurrenciesChanged += OnAllianceCurrenciesChanged;
        AllianceEventHandling.AllianceInfoChanged += UpdateAllianceCurrencies;
        AllianceEventHandling.AllianceProjectProgressed += UpdateAllianceCurrencies;
        AllianceEventHandling.BoostersChanged += OnAllianceBoostersChanged;
        AllianceEventHandling.PerksChanged += UpdateAllianceCurrencies;
        AllianceEventHandling.ClientJoinedAlliance += OnAllianceBoostersChanged;
        AllianceEventHandling.AllianceMemberLeft += OnMemberLeft;
        UIChatPanel.OnMessageReceived += UpdateChatBadgeCallback;
    }

    /// <summary>
    /// Has to mirror ListenToSociety line by line, since these static events would otherwise keep
    /// calling a handler that has been unregistered.
    /// </summary>
    private void StopListeningToSociety()
    {
        AllianceEventHandling.AllianceCurrenciesChanged -= OnAllianceCurrenciesChanged;
        AllianceEventHandling.AllianceInfoChanged -= UpdateAllianceCurrencies;
        AllianceEventHandling.AllianceProjectProgressed -= UpdateAllianceCurrencies;
        AllianceEventHandling.BoostersChanged -= OnAllianceBoostersChanged;
        AllianceEventHandling.PerksChanged -= UpdateAllianceCurrencies;
        AllianceEventHandling.ClientJoinedAlliance -= OnAllianceBoostersChanged;
        AllianceEventHandling.AllianceMemberLeft -= OnMemberLeft;
        UIChatPanel.OnMessageReceived -= UpdateChatBadgeCallback;
    }

    private void OnAllianceBoostersChanged()
    {
        UpdateAllianceCurrencies();
        UpdateDrivers();
        UpdateBoosters();
    }

    private void OnMemberLeft(string profileID)
    {
        // Other members leaving changes nothing here; when the player leaves, supplies, drivers
        // and boosters are all refreshed.
        if (profileID == PlayerData.Client?.ID) OnAllianceBoostersChanged();
    }
}
