using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Events;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Players;

namespace Client.LiveEvents;

/// <summary>A page of the event's panel. It is filled whenever it appears.</summary>
public abstract class UIEventView : Component
{
    /// <summary>Its name for the guided start and for the server.</summary>
    public abstract string ViewID { get; }

    protected static UIEventPanel Panel => UIEventPanel.Instance;
    protected static EventData? DisplayedEvent => UIEventPanel.Current?.DisplayedEvent;
    protected static PlayerData Player => PlayerData.Client!;
    protected static SandboxEventSender Send => SandboxData.Client!.SendEvent;
    protected static EventParameters Rules => EventParameters.Current;

    /// <summary>The page shows an older one until it opens anew.</summary>
    protected static bool IsNextRunning => Player.Events.Live is { } live && live != DisplayedEvent;

    /// <summary>While it is hidden nothing happens.</summary>
    public void RefreshView()
    {
        if (IsActiveAndEnabled) Redraw();
    }

    protected static UiRect CreatePage(Spot parent, string name) => Part.Box(parent, name).Filling().Hidden();

    /// <param name="whileRunning">The hint until the event ends.</param>
    protected string GetHint(string whileRunning)
    {
        var state = UIEventPanel.DetermineState(DisplayedEvent);
        if (state == UIEventPanel.State.Active) return whileRunning;
        if (state == UIEventPanel.State.Ended && !DisplayedEvent!.IsObsolete()) return "Event/EVENT_FINISHED_TEXT";
        if (state == UIEventPanel.State.Ended) return IsNextRunning ? "LiveEvents/NEXT_IS_OPEN" : "Event/NEW_EVENT_TEXT";

        var view = this is UIEventSolo ? "solo" : "competition";
        Logger.LogWarning($"Attempted to refresh event {view} view hint text with invalid event data! Either the EventData is missing or has errors.");
        return "Event/NEW_EVENT_TEXT";
    }

    protected abstract void Redraw();

    protected override void OnLanguageChanged() => RefreshView();
}
