/*
 * Starts the analytics service and, once it is found usable, connects what depends on it.
 * Initialize asks for the check, whose answer arrives in DependenciesChecked on the service's
 * thread; if it is good, Begin hooks crashes, listens for links, messages and tokens, and opens
 * the queue. Work given to RunInitialized waits until then. Meanwhile WaitForCheck holds up the
 * loading of the world, but only for a limited time.
 */
using System.Web;
using Client.Services.Analytics;
using Client.Startup;
using Engine.Running;
using Engine.Time;
using Simulation.Model;

namespace Client.Services.Platform;

/// <summary>Starts the main analytics service, with its crash log and the messages and links that come in from outside.</summary>
public static class FirebaseManager
{
    private const float LongestCheckSeconds = 5;

    private static ReadinessQueue _runnables = new(nameof(FirebaseManager));
    /// <summary>
    /// Written on the service's thread and read by the loading routine on another; volatile lets
    /// the reader see the change.
    /// </summary>
    private static volatile bool _checkFinished;

    static FirebaseManager() => Statics.AtEnd(static () =>
    {
        (_runnables, _checkFinished) = (new(nameof(FirebaseManager)), false);
        (DependencyStatus, FirebaseToken) = (DependencyStatus.Unknown, "");
        // The event belongs to the whole process and outlives these fields. Left in place, the
        // handler would be there twice after the next Begin, and a crash would be logged twice.
        AppDomain.CurrentDomain.UnhandledException -= Crashed;
    });

    /// <summary>The address by which pushed messages find this installation; empty until there is one.</summary>
    public static string FirebaseToken { get; private set; } = "";

    public static DependencyStatus DependencyStatus { get; private set; }
    public static bool IsInitialized => DependencyStatus == DependencyStatus.Available;

    /// <summary>Whatever has come of it.</summary>
    public static bool CheckDependenciesFinished => _checkFinished;

    public static void Initialize() => OutsideServices.Analytics.Start(DependenciesChecked);

    /// <summary>At once if the service is ready, else when it becomes so.</summary>
    public static void RunInitialized(Action action) => _runnables.Run(action);

    /// <summary>
    /// Goes through the queue, so early lines wait for the service. After a failed check Begin
    /// doesn't run, the queue stays shut and the lines don't reach the crash log.
    /// </summary>
    public static void LogToCrashReporter(string line) => RunInitialized(() => OutsideServices.CrashLog.Log(line));

    public static void DynamicLinkReceived(Uri link)
    {
        // The query names a player.
        Logger.LogNoTrace(nameof(FirebaseManager), "received dynamic link", link.GetLeftPart(UriPartial.Path));
        var query = HttpUtility.ParseQueryString(link.Query);
        // An address ending in "?referrer=p7&type=invite" reports an invitation by p7. The type
        // may be any text but must not be empty; if either is missing, the link is only logged.
        if (query["referrer"] is { Length: > 0 } referrer && query["type"] is { Length: > 0 }) AppInvites.ReceivedInvite(referrer, "firebase");
    }

    public static void MessageReceived(PushMessage? message)
    {
        if (message is null)
        {
            Logger.LogError(nameof(FirebaseManager), "MessageReceived null");
            return;
        }

        Logger.LogNoTrace(nameof(FirebaseManager), "MessageReceived", message.NotificationOpened, message.Data);
        // Replaced by every message: one without this entry sets it to null.
        GameLoader.DeepLink = message.Data.GetValueOrDefault("DeepLink");
        var (reason, variant) = (message.Data.GetValueOrDefault("Reason", ""), message.Data.GetValueOrDefault("Variant", ""));
        // Counted only if the player opened the notification and the message names both reason and
        // variant; missing entries have become empty texts above.
        if (message.NotificationOpened && reason.Length > 0 && variant.Length > 0) AnalyticsManager.NotificationOpened(reason, variant);
    }

    public static void TokenReceived(string token)
    {
        Logger.LogNoTrace(nameof(FirebaseManager), "received a token");
        // Kept as well as sent, because before there is a client the event goes nowhere.
        FirebaseToken = token;
        SandboxData.Client?.SendEvent.NotificationToken(token);
    }

    /// <summary>On the service's thread.</summary>
    private static void DependenciesChecked(DependencyStatus status)
    {
        try
        {
            // Must be set before the next line, as IsInitialized reads it. The finally marks the
            // check as finished even if Begin throws; otherwise the loading would wait out its
            // full limit.
            DependencyStatus = status;
            if (IsInitialized) Begin();
            else Logger.LogError(nameof(FirebaseManager), "could not resolve all Firebase dependencies", status);
        }
        finally { _checkFinished = true; }
    }

    private static void Begin()
    {
        AppDomain.CurrentDomain.UnhandledException += Crashed;
        // The listeners may be called on any thread, while the handlers touch game state, so each
        // is handed over to the main thread's update.
        OutsideServices.Links.ListenForMessages(
            static link => MainThreadUtils.RunInUpdate(nameof(DynamicLinkReceived), () => DynamicLinkReceived(link)),
            static message => MainThreadUtils.RunInUpdate(nameof(MessageReceived), () => MessageReceived(message)),
            static token => MainThreadUtils.RunInUpdate(nameof(TokenReceived), () => TokenReceived(token)));
        _runnables.Open();
    }

    /// <summary>
    /// Calls the crash log directly and not through the queue, since the program ends after this
    /// and nothing queued would run.
    /// </summary>
    private static void Crashed(object sender, UnhandledExceptionEventArgs e) => OutsideServices.CrashLog.LogFatal(e.ExceptionObject);

    [WorldReady(LoadStep.PlayerServices)]
    private static IEnumerator<Wait?> WaitForCheck()
    {
        // Adds up frame times until the check has finished or five seconds have passed. A later
        // answer still takes effect, because DependenciesChecked doesn't depend on this wait.
        for (var waited = 0f; !CheckDependenciesFinished && waited < LongestCheckSeconds; waited += Clock.Delta) yield return null;
    }
}
