using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.LiveEvents;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Events;

/// <summary>Nothing changes here: tickets and rewards come with the server's answer.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>Between two events the answer comes when the next one starts.</summary>
    public void RequestEvent() => Send(Types.RequestEvent);

    /// <summary>Its points count from a time on, not from its arrival.</summary>
    public void EventStart(int eventID, int league) => Send(nameof(Types.EventStart), new EventLeagueParam { Event = eventID, League = league }, isDated: true);

    public void EventEnd(int eventID, int tier) => Send(Types.EventEnd, new EventTierParam { Event = eventID, Tier = tier });

    /// <summary>The caller has marked it.</summary>
    public void EventSeen(int eventID) => Send(Types.EventSeen, new EventParam { Event = eventID });

    public void EventPanelOpened(string view) => Send(Types.EventPanelOpened, new IDParam<string> { ID = view });
    public void EventPanelClosed() => Send(Types.EventPanelClosed);
    public void EventLeaderboard(int eventID) => Send(Types.EventLeaderboard, new EventParam { Event = eventID });
    public void EventTargetCollect(int eventID, int index) => Send(Types.EventTargetCollect, new EventIndexParam { Event = eventID, Index = index });
    public void EventTierCollect(int eventID) => Send(Types.EventTierCollect, new EventParam { Event = eventID });
    public void EventShopPurchase(int eventID, int index) => Send(Types.EventShopPurchase, new EventIndexParam { Event = eventID, Index = index });

    public void EventTicketAdWatch(int eventID, Timestamp timestamp) =>
        Send(Types.EventTicketAdWatch, new EventTimestampParam { Event = eventID, Timestamp = timestamp });

    /// <summary>The caller has paid.</summary>
    public void EventTicketPurchase(int eventID) => Send(Types.EventTicketPurchase, new EventParam { Event = eventID });
}
