using Simulation.Model;

namespace Player.Piloting;

/// <summary>The settings of a pilot's game: who plays, where and when.</summary>
public sealed record PilotOptions
{
    /// <summary>The level of a grown company, past agreement and guided start; none for a new player.</summary>
    public int? Company { get; init; }

    /// <summary>A new player is past the agreement, and has the stored setting that keeps the guided start away.</summary>
    public bool DisableTutorial { get; init; }

    /// <summary>Leaves the test whatever greets the player after a start; otherwise the pilot clicks it away.</summary>
    public bool KeepsWelcome { get; init; }

    /// <summary>Changes the grown company before the server gets it. The world is nobody's yet: change it directly, send nothing.</summary>
    public Action<SandboxData>? Arrange { get; init; }

    /// <summary>Runs before each start of the game, when the stored settings are in place.</summary>
    public Action? Prepare { get; init; }

    /// <summary>Such as "de".</summary>
    public string Language { get; init; } = "en";

    /// <summary>The size of the window, in pixels.</summary>
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    /// <summary>In seconds. Longer on a slow machine.</summary>
    public float FrameLength { get; init; } = 1 / 30f;

    /// <summary>The seed for the dice of both ends.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>The time on the wall clock: a Tuesday in March 2030, just after ten in the morning.</summary>
    public Timestamp Start { get; init; } = new(1_900_144_801_000);

    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;

    /// <summary>Where the pictures of failures go.</summary>
    public string PictureFolder { get; init; } = Path.Combine(Path.GetTempPath(), $"velora-failures-{Environment.UserName}");
}
