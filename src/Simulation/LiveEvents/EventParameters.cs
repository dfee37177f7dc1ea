using Simulation.Configuration;

namespace Simulation.LiveEvents;

/// <summary>The weekly events, their leagues and tiers, and the ways to more tickets.</summary>
public class EventParameters
{
    public const string AssetName = "EventParameters";

    private static EventParameters? _current;

    public List<EventInfo> Events = [];

    /// <summary>From the lowest player level up; league L is element L - 1.</summary>
    public List<EventLeagueInfo> EventLeagues = [];

    /// <summary>The last one is the best.</summary>
    public List<EventTierInfo> EventTiers = [];

    public int EventTicketPurchaseAmount;
    public int EventTicketPurchaseLimit;
    public int EventTicketPurchasePrice;
    public int EventTicketAdWatchAmount;
    public int EventTicketAdWatchLimit;
    public QelTimespan EventTicketAdWatchCooldown;

    public static EventParameters Current
    {
        get => _current ??= GetFromJsonAsset();
        set => _current = value;
    }

    public static EventParameters GetFromJsonAsset() => DataFile.Read<EventParameters>(AssetName);

    public EventInfo? EventWithId(int id) => Events.Find(info => info.ID == id);
    public EventInfo? NextEvent() => Events.Find(info => info.IsNext());

    public class EventLeagueInfo
    {
        public string Localization = "";
        public int MinimumLevel;
    }

    public class EventTierInfo
    {
        public string Localization = "";

        /// <summary>The share of the leaderboard, from the top, that ends with this tier.</summary>
        public decimal Portion;

        public int Tickets;
    }
}
