using Simulation.Configuration;
using Simulation.Events;
using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.LiveEvents;

/// <summary>How far a player got in the live events.</summary>
public partial class PlayerEventsData : PlayerDataAffiliate
{
    /// <summary>Enough for the client to hear that an event has begun.</summary>
    private static readonly QelTimespan Notice = QelTimespan.FromSeconds(3);

    private int _tickets;

    /// <summary>The oldest first.</summary>
    public List<EventData> All;

    /// <summary>The event that runs for the player now.</summary>
    public EventData? Live;

    /// <summary>Both ends read it, for both score. The tickets are taken over as they are: none was gained just now.</summary>
    public PlayerEventsData(PlayerData player, Serialized? data) : base(player)
    {
        All = EventData.Deserialize(data?.All ?? []);
        Live = data is null ? null : Find(data.Live);
        _tickets = data?.Tickets ?? 0;
    }

    public int Tickets
    {
        get => _tickets;
        set
        {
            value = Balance.Saturate(_tickets, value);
            var change = value - _tickets;
            _tickets = value;
            SandboxEventProcessor.TrackSpendOrGain(Player, Currency.EventTicketsString, change);
            SandboxEventProcessor.TrackResourcesReached(Player, Currency.EventTicketsString, value);
        }
    }

    private static EventParameters Rules => Parameters.Current.EventParameters;

    public EventData? Find(int id) => All.Find(data => data.Info.ID == id);

    /// <summary>The oldest one where something waits; otherwise the latest.</summary>
    public EventData? GetEventToDisplay() => All.Find(data => !data.IsObsolete()) ?? All.LastOrDefault();

    /// <summary>The league of the player's level; -1 below the first league.</summary>
    public int GetLeague() => Rules.EventLeagues.FindIndex(league => league.MinimumLevel > Player.LevelInfo.Level) switch
    {
        -1 => Rules.EventLeagues.Count,
        0 => -1,
        var league => league,
    };

    /// <summary>Gives none when the player has the event already.</summary>
    /// <param name="decided">When the server did so. Both ends count from a little later on.</param>
    public EventData? Start(EventInfo eventInfo, int league, Timestamp decided = default)
    {
        if (Find(eventInfo.ID) is not null)
        {
            EventData.LogErrorNoTrace($"Event already exists for player {Player.ID} with event ID {eventInfo.ID}");
            return null;
        }
        Live = EventData.Create(eventInfo, league);
        Live.CountsFrom = decided + Notice;
        All.Add(Live);
        return Live;
    }

    // The server does these when it agrees, and the client when it hears of that.
    public void End(EventData data, int tier) => (Live, data.TierCollectable) = (null, tier);

    public void CollectTarget(EventData data, int index)
    {
        data.TargetsCollected[index] = true;
        Tickets += data.LeagueInfo.Targets[index].Tickets;
    }

    public void CollectTier(EventData data)
    {
        Tickets += Rules.EventTiers[data.TierCollectable - 1].Tickets;
        data.TierCollectable = 0;
    }

    /// <summary>The notes are the caller's business.</summary>
    public void BuyTickets(EventData data)
    {
        Tickets += Rules.EventTicketPurchaseAmount;
        data.TicketsPurchased++;
    }

    public void WatchAd(EventData data, Timestamp time)
    {
        data.TicketAdsWatched++;
        data.TicketAdLastWatched = time;
        Tickets += Rules.EventTicketAdWatchAmount;
    }

    public void BuyItem(EventData data, int index)
    {
        var offer = data.LeagueInfo.Shop[index];
        data.ShopPurchased[index]++;
        Tickets -= offer.TicketCost;
        StorePurchase.GiveBonus(Player.Sandbox!, offer.Item);
    }
}
