namespace Client.Services.Platform;

/// <summary>Shell: what lies under each service.</summary>
public static class OutsideServices
{
    public static IAnalyticsService Analytics { get; set; } = null!;
    public static IAnalyticsService SecondAnalytics { get; set; } = null!;
    public static IAppEventsService? AppEvents { get; set; }
}
