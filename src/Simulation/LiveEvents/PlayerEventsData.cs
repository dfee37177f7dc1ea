using Newtonsoft.Json.Linq;
using Simulation.Events;
using Simulation.Players;

namespace Simulation.LiveEvents;

/// <summary>How far a player got in the live events.</summary>
public partial class PlayerEventsData : PlayerDataAffiliate
{
    private readonly Dictionary<string, JToken> _others;
    private int _tickets;

    /// <summary>The event that runs for the player now.</summary>
    public EventData? Live;

    /// <summary>Both ends read it: the server would otherwise save a player without tickets.</summary>
    public PlayerEventsData(PlayerData player, Serialized? data) : base(player)
    {
        _tickets = data?.Tickets ?? 0;
        _others = data?.Others ?? [];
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
}
