/*
 * Brings a list of deal slots for one integer ID.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TradeDealReceiveParam : IDParam<int>
{
    public required List<TradeDealSlotParam> SlotParams;
}
