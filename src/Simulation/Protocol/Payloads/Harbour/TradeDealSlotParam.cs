/*
 * Not a message itself, but an element of TradeDealReceiveParam's list.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class TradeDealSlotParam
{
    /// <summary>
    /// The deal's requests, rewards and city; the fields below say where it goes and of what kind
    /// it is.
    /// </summary>
    public required TradeDealParam DataParam;
    public int Index;
    public bool IsPurchase;
    public bool IsReward;
}
