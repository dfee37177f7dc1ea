/*
 * Holds the set of platform services that the rest of the client reaches through static
 * properties. The static constructor fills them before the first access and also hands UseLocal to
 * Statics.AtEnd, so the same method builds a fresh set there. Since the properties can be set,
 * callers should read them at each use and not keep a service.
 */
using Client.Services.Ads;
using Client.Services.Notifications;
using Client.Services.Platform.Local;
using Engine.Running;

namespace Client.Services.Platform;

/// <summary>The services of this computer under the game's own ones. All of them stay here, and touch no file before they are started.</summary>
public static class OutsideServices
{
    static OutsideServices()
    {
        UseLocal();
        Statics.AtEnd(UseLocal);
    }

    public static IAnalyticsService Analytics { get; set; } = null!;
    public static IAnalyticsService SecondAnalytics { get; set; } = null!;
    public static IAppEventsService AppEvents { get; set; } = null!;
    public static ICrashLog CrashLog { get; set; } = null!;
    public static IFrameTimeReporter FrameTimes { get; set; } = null!;
    public static IAdMediationService Ads { get; set; } = null!;
    public static IAdvertiserSettings AdNetwork { get; set; } = null!;
    public static ILinkService Links { get; set; } = null!;
    public static IShareSheet Sharing { get; set; } = null!;
    public static INotificationService Notifications { get; set; } = null!;
    public static IGameService Games { get; set; } = null!;
    public static ISignInService SignIn { get; set; } = null!;
    public static IAppUpdateService Updates { get; set; } = null!;
    public static IReviewService Reviews { get; set; } = null!;

    private static void UseLocal()
    {
        // New objects are about to take over the same files, so writes still queued by the old
        // ones get up to five seconds to finish first.
        LocalFiles.Finish();
        // The three analytics services share one LogFile, and so one lock and one waiting list;
        // the service name in each line tells them apart.
        var (log, absent) = (new LogFile("analytics.log"), new AbsentServices());
        (Analytics, SecondAnalytics, AppEvents) = (new AnalyticsLog(log, "main"), new AnalyticsLog(log, "second"), new AnalyticsLog(log, "app"));
        (FrameTimes, AdNetwork, SignIn, Updates, Reviews) = (absent, absent, absent, absent, absent);
        CrashLog = new CrashFile();
        Ads = new FilmService();
        Links = new LaunchLinks();
        Sharing = new ClipboardShare();
        Notifications = new NoticeFile();
        Games = new ThisComputer();
    }
}
