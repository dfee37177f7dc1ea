namespace Client.Hud;

// Shell: these wait for the models of the alliance and the chat.
public sealed partial class ResourceUIHandler
{
    public void UpdateAllianceCurrencies() { }
    public void UpdateChatBadgeCallback(string? channelID = null, string? playerId = null) { }
    public void ShowChatPanel() { }
}
