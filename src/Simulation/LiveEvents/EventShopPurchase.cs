/*
 * Pairs a reward in the event's shop with its price in tickets.
 */
using Simulation.Rewards;

namespace Simulation.LiveEvents;

public class EventShopPurchase
{
    public RewardParameters.RewardContainer Item = new();
    public int TicketCost;
}
