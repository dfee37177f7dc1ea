/*
 * Describes a new booster by text ID, type, amount and time span.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class BoosterCreationParam : IDParam<string>
{
    public int Amount;
    public QelTimespan Timespan;
    public Parameters.PurchasedCurrencyConversion.CustomType Type;
}
