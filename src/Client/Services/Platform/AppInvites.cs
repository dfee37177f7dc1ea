using System.Net;
using System.Net.NetworkInformation;
using Client.Connection;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Client.Services.Platform;

/// <summary>Invites friends by a link that names the player, and tells the server by whose link somebody has come.</summary>
public static class AppInvites
{
    private const string Campaign = "Invitations";

    /// <summary>The server lets in only this machine, as the game's own does. Whoever is invited comes in vain.</summary>
    public static bool IsServerClosed
    {
        get
        {
            if (!IsServerHere) return false;
            try
            {
                return !IPGlobalProperties.GetIPGlobalProperties().GetActiveTcpListeners()
                    .Any(static place => place.Port == ServerPort && !IPAddress.IsLoopback(place.Address));
            }
            // A Linux without IPv6 doesn't tell. Who names no server has the game's own, as a rule.
            catch (NetworkInformationException) { return App.Server is null; }
        }
    }

    private static bool IsServerHere => App.Server is null or "localhost" || (IPAddress.TryParse(App.Server, out var address) && IPAddress.IsLoopback(address));
    private static int ServerPort => (App.Server is null ? LocalServer.Port : App.ServerPort) ?? SepionProtocol.TcpPort;

    public static void SendInvite(PlayerData player) => MainThreadUtils.Instance.StartRoutine(SendRoutine(player));

    /// <summary>May come before there is a world.</summary>
    public static void ReceivedInvite(string fromPlayerID, string source) =>
        MainThreadUtils.Instance.StartRoutine(ReceiveRoutine(fromPlayerID, source));

    private static IEnumerator<Wait?> SendRoutine(PlayerData player)
    {
        var shortening = OutsideServices.Links.GetShortLinkAsync(new(
            $"velora://invite?referrer={player.ID}&type=invite", Campaign, "NativeSharing", Campaign,
            Texts.Translate("General/INVITE_SHORT_LINK_TITLE"), Texts.Translate("General/INVITE_SHORT_LINK_DESCRIPTION")));
        while (!shortening.IsCompleted) yield return null;

        if (shortening.IsCanceled) LogErrorNoTrace("GetShortLinkAsync was canceled.");
        else if (shortening.IsFaulted) LogErrorNoTrace("GetShortLinkAsync encountered an error:", shortening.Exception.Message);
        else Share(player, shortening.Result);
    }

    private static void Share(PlayerData player, ShortLink link)
    {
        LogNoTrace("Generated short link", link.Address.Split('?')[0]);
        if (link.Warnings.Count > 0) LogNoTrace("GetShortLinkAsync warnings: ");
        foreach (var warning in link.Warnings) LogNoTrace("   " + warning);

        var sender = player.FacebookFirstName is { Length: > 0 } name ? name : Texts.Translate("General/INVITE_MESSAGE_DEFAULT_SENDER");
        // In every language the text ends with the command that starts the game.
        OutsideServices.Sharing.Share(
            Texts.Translate("General/INVITE_MESSAGE_TITLE"),
            Term.Of("General/INVITE_MESSAGE_SUBJECT_PARAM_0", sender).Text,
            Term.Of("General/INVITE_MESSAGE_TEXT_PARAM_01", sender, link.Address, App.Commands.Game).Text + DescribeServer());
        AnalyticsManager.InvitationSent();
    }

    /// <summary>As the friend's game must be told: from another machine, this one has another name.</summary>
    private static string DescribeServer() =>
        $" --server {(IsServerHere ? Environment.MachineName : App.Server)}" + (ServerPort == SepionProtocol.TcpPort ? "" : $" --port {ServerPort}");

    private static IEnumerator<Wait?> ReceiveRoutine(string fromPlayerID, string source)
    {
        // A world that has only just been built has no link yet over which to tell it.
        while (SandboxData.Client is not { Connections.Count: > 0 }) yield return null;
        if (fromPlayerID != SandboxData.Client.Player!.ID) SandboxData.Client.SendEvent.InvitationReceived(fromPlayerID, source);
    }

    private static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(AppInvites), values);
    private static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(AppInvites), values);
}
