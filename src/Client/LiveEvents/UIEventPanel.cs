using Client.Interface.Dialogs;
using Simulation.LiveEvents;

namespace Client.LiveEvents;

/// <summary>Shell: the event of the week.</summary>
public sealed partial class UIEventPanel : UIDialog<UIEventPanel>
{
    public void SetDisplayedEvent(EventData data) { }
}
