/*
 * Delivers several deal slots at once under one integer ID.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class TradeDealReceiveParam : IDParam<int>
{
    public required List<TradeDealSlotParam> SlotParams;
}
