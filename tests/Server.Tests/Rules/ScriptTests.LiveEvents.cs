/*
 * Plays the steps of the weekly live event: looking at it, buying tickets and shop goods, and
 * collecting rewards. Rewards are collected from the first event in the player's list, while the
 * rest deals with the live one, so the company needs both.
 */
using Simulation.Configuration;
using Simulation.Model;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    private static Row[] LiveEventsRows() =>
    [
        // The loading has asked already.
        new(Types.RequestEvent, world => world.SendEvent.RequestEvent(), answers: ""),
        new(Types.EventSeen, world => world.Player!.Events.Live!.IsSeen = true, world => world.SendEvent.EventSeen(ThisWeek(world))),
        new(Types.EventPanelOpened, world => world.SendEvent.EventPanelOpened("EventSoloView")),
        new(Types.EventPanelClosed, world => world.SendEvent.EventPanelClosed()),
        new(Types.EventLeaderboard, world => world.SendEvent.EventLeaderboard(ThisWeek(world)), answers: "EventLeaderboard"),
        new(Types.EventTargetCollect, world => world.SendEvent.EventTargetCollect(LastWeek(world), 0)),
        new(Types.EventTierCollect, world => world.SendEvent.EventTierCollect(LastWeek(world))),
        new(Types.EventTicketAdWatch, world => world.SendEvent.EventTicketAdWatch(ThisWeek(world), Timekeeper.CurrentPhysicsStamp)),
        new(Types.EventTicketPurchase, world =>
            Unlock(world, Parameters.Current.EventParameters.EventTicketPurchasePrice, () => world.SendEvent.EventTicketPurchase(ThisWeek(world)))),
        // Vehicles, decorations, money and boosters each come in their own way.
        new(Types.EventShopPurchase, world =>
        {
            // Buys every entry of the league's shop once, by index, so the row grows with the
            // shop.
            for (var i = 0; i < world.Player!.Events.Live!.LeagueInfo.Shop.Count; i++) world.SendEvent.EventShopPurchase(ThisWeek(world), i);
        }, answers: null),
    ];

    /// <summary>
    /// Throws if no event is live, so the rows that use it need one to be running.
    /// </summary>
    private static int ThisWeek(SandboxData world) => world.Player!.Events.Live!.Info.ID;
    /// <summary>
    /// Relies on the list beginning with the ended event, not with the live one.
    /// </summary>
    private static int LastWeek(SandboxData world) => world.Player!.Events.All[0].Info.ID;
}
