using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>
/// A mark on something in the shop that the player should notice. Saved games hold each one as an empty list: reminders
/// last for one session only.
/// </summary>
public class UIReminderData : List<UIReminderData>
{
    public Timestamp Ended;

    /// <summary>The element that wears the mark.</summary>
    public string? ID;

    public Timestamp Started;
    public Parameters.UIReminderType Type;

    public UIReminderData() { }

    public UIReminderData(Parameters.UIReminderType type, string id) => (Type, ID) = (type, id);

    private QelTimespan Age => Timestamp.Now - Started;

    public Parameters.UIReminderInfo? GetParametersInfo() => Parameters.Current.ReminderInfos.Find(info => info.UIReminderType == Type);

    public bool IsActive() => GetParametersInfo() is { IsEnabled: true } info && Age <= info.Duration && Started > Ended;

    /// <summary>One that was ended early still waits until its time would have been over.</summary>
    public bool CanActivate() => GetParametersInfo() is { IsEnabled: true } info && Age > info.Duration;

    public void Start()
    {
        if (GetParametersInfo() is { IsEnabled: true }) Started = Timestamp.Now;
    }

    public void End()
    {
        if (GetParametersInfo() is { IsEnabled: true }) Ended = Timestamp.Now;
    }

    public QelTimespan Remaining() => IsActive() ? GetParametersInfo()!.Duration - Age : QelTimespan.Zero;
}
