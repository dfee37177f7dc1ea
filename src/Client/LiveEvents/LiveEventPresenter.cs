using Client.Hud;
using Client.Hud.Icons;
using Simulation.LiveEvents;

namespace Client.LiveEvents;

/// <summary>Lets the screens follow the week's event.</summary>
internal sealed partial class LiveEventPresenter : ILiveEventPresenter
{
    private static EventHUDIcon? Icon => ResourceUIHandler.Current?.EventIcon;

    public void Started(EventData data) => Icon?.Initalize();
    public void Ended(EventData data) => Icon?.Initalize();
    public void PointsChanged(EventData data, int before) => Icon?.RefreshPoints(before, data.Points, data);
}
