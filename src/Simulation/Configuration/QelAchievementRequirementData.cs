namespace Simulation.Configuration;

/// <summary>When an achievement is reached.</summary>
public class QelAchievementRequirementData
{
    public const string NoneEvent = "None";
    public const string LevelUpEvent = "playerlevelup";
    public const string RequestCompleteEvent = "requestcomplete";

    public static readonly string[] EventTypes = [NoneEvent, LevelUpEvent, RequestCompleteEvent];

    public string Type { get; set; } = NoneEvent;

    /// <summary>The player level, or the length of the request: 0 small, 1 medium, 2 large.</summary>
    public int PrimaryValue { get; set; }

    public int SecondaryValue { get; set; }
}
