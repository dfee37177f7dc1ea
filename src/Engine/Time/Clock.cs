using System.Diagnostics;

namespace Engine.Time;

/// <summary>All the times that the program reads. A test sets them; nobody waits a week for an event to end.</summary>
public static class Clock
{
    private static readonly long Started = Stopwatch.GetTimestamp();

    static Clock() => Reset();

    /// <summary>Length of a simulation step in scaled seconds; views interpolate over exactly that.</summary>
    public const float FixedStep = 0.2f;

    /// <summary>Scaled seconds that the current frame takes; in a fixed step, the length of that.</summary>
    public static float Delta { get; set; }

    /// <summary>Seconds that the current frame takes, whatever the time scale.</summary>
    public static float UnscaledDelta { get; set; }

    /// <summary>0 stands still, 1 is normal.</summary>
    public static float Scale { get; set => field = MathF.Max(0, value); } = 1;

    /// <summary>Scaled seconds since the start, as of this frame.</summary>
    public static double Now { get; set; }

    /// <summary>Scaled seconds since the start, as of the latest fixed step.</summary>
    public static double FixedNow { get; set; }

    /// <summary>Unscaled seconds since the start, as of this frame.</summary>
    public static double UnscaledNow { get; set; }

    public static long FrameCount { get; set; }

    /// <summary>Seconds since the program started, read at this moment.</summary>
    public static Func<double> RealtimeSource { get; set; } = null!;
    public static double Realtime => RealtimeSource();

    public static Func<DateTime> UtcSource { get; set; } = null!;
    public static DateTime UtcNow => UtcSource();

    public static TimeZoneInfo Zone { get; set; } = null!;
    public static DateTime LocalNow => TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(UtcNow, DateTimeKind.Utc), Zone);
    public static TimeSpan LocalOffset => Zone.GetUtcOffset(UtcNow);

    /// <summary>Seconds of sound played since the start.</summary>
    public static Func<double> AudioSource { get; set; } = null!;
    public static double AudioTime => AudioSource();

    /// <summary>Back to the machine's own clocks, and to the first frame.</summary>
    internal static void Reset()
    {
        (Delta, UnscaledDelta, Scale, Now, FixedNow, UnscaledNow, FrameCount) = (0, 0, 1, 0, 0, 0, 0);
        RealtimeSource = static () => Stopwatch.GetElapsedTime(Started).TotalSeconds;
        UtcSource = static () => DateTime.UtcNow;
        AudioSource = static () => Realtime;
        Zone = TimeZoneInfo.Local;
    }

    internal static void Advance(double seconds)
    {
        FrameCount++;
        UnscaledDelta = (float)seconds;
        Delta = (float)(seconds * Scale);
        UnscaledNow += seconds;
        Now += seconds * Scale;
    }
}
