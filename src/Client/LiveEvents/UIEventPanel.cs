using Client.Interface.Dialogs;
using Client.Widgets;
using Simulation.LiveEvents;

namespace Client.LiveEvents;

/// <summary>Shell: the event of the week.</summary>
public sealed partial class UIEventPanel : UIDialog<UIEventPanel>
{
    public enum State { Unknown, Active, Ended, Pending, PendingNone }

    public Action? TutorialShowTrigger { get; set; }
    public EventData? DisplayedEvent => null;

    public static State DetermineState(EventData? data) => State.Unknown;
    public void SetDisplayedEvent(EventData data) { }
    public void UpdateDisplayedEvent() { }
}
