using Server.Worlds;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Server.Society;

/// <summary>Reaches the players whose worlds are going on. Everybody else finds what has happened at his next login.</summary>
public sealed class Post
{
    /// <summary>Deeds of which others hear at once, by player: more than anybody clicks, and less than would keep them busy.</summary>
    private readonly Allowances _deeds = new(most: 100, perSecond: 0.5);

    /// <summary>Long answers that are still free, by player: enough for whoever opens all boards in a row. Everybody waits while one is made.</summary>
    private readonly Allowances _longAnswers = new(most: 30, perSecond: 1);

    /// <summary>Towns that may still be given all new orders, by player: more than anybody pays for in a row. Each has everybody wait like a ranking.</summary>
    private readonly Allowances _renewals = new(most: 100, perSecond: 0.5);

    /// <summary>The worlds that are going on, by player. Their keeper fills it.</summary>
    public Dictionary<string, World> Worlds { get; } = [];

    /// <param name="player">The player who has done something.</param>
    /// <param name="stamp">The time by the clock of his world.</param>
    public bool MaySpeak(string player, Timestamp stamp) => _deeds.TryTake(player, stamp.ToUnixTimeDouble());

    /// <param name="player">The player who has asked for something long.</param>
    /// <param name="stamp">The time by the clock of his world.</param>
    public bool MayHearMuch(string player, Timestamp stamp) => _longAnswers.TryTake(player, stamp.ToUnixTimeDouble());

    /// <param name="player">The player who wants all new orders for a town.</param>
    /// <param name="stamp">The time by the clock of his world.</param>
    public bool MayRenewTown(string player, Timestamp stamp) => _renewals.TryTake(player, stamp.ToUnixTimeDouble());

    public void Tell(string player, SimulatonDataPacketTypes type, ParamBase data) => Worlds.GetValueOrDefault(player)?.PassOn(type, data);

    public void Tell(IEnumerable<string> players, SimulatonDataPacketTypes type, ParamBase data)
    {
        foreach (var player in players) Tell(player, type, data);
    }

    /// <summary>Changes a world, by its own clock. False if it isn't going on.</summary>
    public bool Visit(string player, Action<World> change)
    {
        if (!Worlds.TryGetValue(player, out var world)) return false;

        var stamp = Timekeeper.CurrentPhysicsStamp;
        Timekeeper.CurrentPhysicsStamp = world.Stamp;
        try { change(world); }
        finally { Timekeeper.CurrentPhysicsStamp = stamp; }
        world.SaveSoon();
        return true;
    }
}
