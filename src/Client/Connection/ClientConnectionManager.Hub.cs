/*
 * Leads the client through the hub to a simulator server. ConnectSepionHub starts a routine that
 * races several links, and the winner sends the init request and waits. SepionHubInit takes the
 * answer and either follows a redirect, asks for an update, goes on to the simulator server or
 * shows an error. Failed stages come back to ConnectSepionHub, so the retry counter, the hub
 * override and the mark for making way carry over from one attempt to the next.
 */
using System.Net;
using System.Net.Sockets;
using Client.Services.Platform;
using Client.Startup;
using Engine.Application;
using Engine.Running;
using Simulation.Localization;
using Simulation.Protocol;
using Simulation.Protocol.Sepion;

namespace Client.Connection;

public sealed partial class ClientConnectionManager
{
    private SepionClientProtocol? _hubProtocol;

    /// <summary>Another hub, to which the usual one has sent the player.</summary>
    private HostIP? _hubContactOverride;

    /// <summary>A server that the player has named is not remembered for the next start.</summary>
    private static bool IsServerOfTheHub => App.Server is null && App.ServerPort is null;

    /// <summary>
    /// A redirect wins over the server that the player has named, and that one wins over the usual
    /// hub.
    /// </summary>
    private HostIP HubContact => _hubContactOverride ?? (App.Server is { } server ? ReadContact(server) : SepionProtocol.SepionHubContact);

    public void ConnectSepionHub()
    {
        HasExplained = false;
        Run(SepionHubConnectRoutine());
    }

    /// <summary>The hub's answer. The first thing in it that concerns the player decides.</summary>
    public void SepionHubInit(InitResponseParam data)
    {
        DidConnectWithinSessionToSepionHub = true;
        // The init routine is still waiting for this answer. Left running, it would report a
        // timeout or a lost link and connect again.
        Stop();
        // The ID is taken over before the answer is sorted, so it is kept even when the answer is
        // a redirect or an error.
        if (!string.IsNullOrEmpty(data.id) && data.id != IdentifierManager.PlayerID.Value) IdentifierManager.SetPlayerID(data.id, onAwake: false);

        // The order of the branches is the order of precedence: an answer with both a redirect and
        // force_update only redirects. A redirect without host4 counts as none.
        if (!string.IsNullOrEmpty(data.redirect?.host4)) FollowRedirect(data.redirect);
        else if (data.no_downgrade)
        {
            LogNoTrace("sepion hub no downgrading");
            AskForUpdate(UIManagerClientBackend.NO_DOWNGRADING,
                LocalizedTerms.General.MESSAGE_CONFLICTING_VERSIONS_TITLE, LocalizedTerms.General.MESSAGE_CONFLICTING_VERSIONS_DESC);
        }
        else if (data.force_update)
        {
            LogNoTrace("sepion hub force update");
            AskForUpdate(UIManagerClientBackend.FORCE_UPDATE,
                LocalizedTerms.General.MESSAGE_NEW_VERSION_TITLE, LocalizedTerms.General.MESSAGE_NEW_VERSION_DESC);
        }
        else if (string.IsNullOrEmpty(data.error) && data.server is not null) GoTo(data.server);
        else ShowError(data.error ?? "");
    }

    /// <summary>Servers move, and the client's clock may have been set.</summary>
    internal static bool IsFresh(ContactInfoCached known)
    {
        // The age must be above zero, so a contact stored at 12:00 is refused when the clock now
        // says 11:00, and an old one is refused by the upper limit.
        var age = Timestamp.Now - known.Updated;
        return known.Version == SimulatorProtocol.SimulationVersion && age > QelTimespan.Zero && age < CacheValidDuration && known.Contact is { Port: > 0 };
    }

    /// <summary>A name or an address, as the player writes it.</summary>
    private static HostIP ReadContact(string server) => !IPAddress.TryParse(server, out var address) ? new() { Host = server }
        : address.AddressFamily == AddressFamily.InterNetwork ? new() { IPv4 = server } : new() { IPv6 = address.ToString() };

    /// <summary>
    /// The message can't be closed and stays after the click, and no new attempt is started, so
    /// connecting rests here until the player updates.
    /// </summary>
    private void AskForUpdate(string messageId, string title, string text)
    {
        BeginExplanation();
        UIManagerClientBackend.Instance?.ShowMessage(
            messageId, title, text, LocalizedTerms.General.UPDATE_TEXT, isCloseable: false, closeOnClick: false, AppUpdater.UpdateApp);
    }

    private void FollowRedirect(HostInfo redirect)
    {
        LogNoTrace("sepion hub redirect to", redirect.host4);
        // The override has to be set before connecting, as HubContact reads it when the links are
        // opened. It stays for later attempts until the retries run out.
        _hubContactOverride = redirect.ToHostIP();
        ConnectSepionHub();
    }

    private void GoTo(ConnectionInfo server)
    {
        LogNoTrace("sepion hub init completed");
        _retryCounter = 0;
        // Having reached a server ends the series, so a later trouble of the same kind gets its
        // one quiet retry again.
        _hasMadeWay = false;
        _simContact = server.ToHostIPPort();
        if (IsServerOfTheHub)
            SimulatorServerContactCache.Value = new() { Updated = Timestamp.Now, Version = SimulatorProtocol.SimulationVersion, Contact = _simContact };
        Run(SimulatorConnectRoutine());
    }

    /// <summary>
    /// An answer with neither a server nor an error comes here as an empty string.
    /// </summary>
    private void ShowError(string error)
    {
        var trouble = ServerTrouble.Read(error);
        // The first trouble that makes way is answered by connecting again without a word. If it
        // comes again before GoTo has cleared the mark, the player is told.
        if (trouble is { Kind: TroubleKind.MakesWay } && !_hasMadeWay)
        {
            _hasMadeWay = true;
            ConnectSepionHub();
            return;
        }
        LogErrorNoTrace("sepion hub said", error);
        if (trouble is not null)
        {
            Explain(trouble);
            return;
        }
        BeginExplanation();
        UIManagerClientBackend.Instance?.ShowMessage(
            error, "", error, LocalizedTerms.General.TRY_AGAIN_TEXT, isCloseable: false, closeOnClick: true, ConnectSepionHub);
    }

    private IEnumerator<Wait?> SepionHubConnectRoutine()
    {
        // The counter is compared before it is raised, so the attempt that finds it equal to
        // MaxRetries still uses the override, and the next one falls back to the named or usual
        // hub.
        if (_retryCounter > MaxRetries && _hubContactOverride is not null)
        {
            LogNoTrace("sepion hub connect discarding contact override due to too many retries");
            _hubContactOverride = null;
        }
        _retryCounter++;

        // A server that the player has named needs no local one, so there is nothing to wait for
        // then.
        if (App.Server is null) yield return LocalServer.Ensure();
        if (IsServerMissing && LocalServer.Trouble is { } trouble)
        {
            Explain(trouble);
            yield break;
        }
        using var race = new HandshakeRace<SepionClientProtocol>(IsServerMissing ? [] : OpenHubLinks(HubContact));
        while (!race.HasWinner())
        {
            // A lost race may be over in an instant, so it waits before the next attempt. One that
            // ran out of time has waited already and starts again at once.
            if (race.IsLost)
            {
                ReportLost("sepion hub connect disconnect");
                yield return StartRoutine(WaitForRetry());
                ConnectSepionHub();
                yield break;
            }
            if (race.IsOver)
            {
                ReportLost("sepion hub connect timeout");
                ConnectSepionHub();
                yield break;
            }
            yield return null;
        }
        _hubProtocol = race.Winner;
        Run(SepionHubInitRoutine());
    }

    /// <summary>
    /// The IPv6 links are tried in any case; the flag leaves out both the links by host name and
    /// those by IPv4.
    /// </summary>
    private List<SepionClientProtocol> OpenHubLinks(HostIP hub)
    {
        List<SepionClientProtocol> links = [];
        if (!_ipv4Disabled) links.AddRange([.. SepionClientProtocol.CreateHostConnection(hub), .. SepionClientProtocol.CreateIPv4Connection(hub)]);
        links.AddRange(SepionClientProtocol.CreateIPv6Connection(hub));
        return links;
    }

    /// <summary>The answer itself ends it.</summary>
    private IEnumerator<Wait?> SepionHubInitRoutine()
    {
        var hub = _hubProtocol!;
        hub.SendInit();
        var end = Timestamp.Now + StageDuration;
        // Success has no exit here, because SepionHubInit stops the routine from outside. Leaving
        // the loop therefore means that the link broke before an answer came.
        while (hub.State != ConnectionState.Disconnected)
        {
            if (Timestamp.Now > end)
            {
                ReportLost("sepion hub init timeout");
                // The silent link is closed before a new race opens others.
                hub.Disconnect();
                ConnectSepionHub();
                yield break;
            }
            yield return null;
        }
        ReportLost("sepion hub init disconnect");
        yield return StartRoutine(WaitForRetry());
        ConnectSepionHub();
    }
}
