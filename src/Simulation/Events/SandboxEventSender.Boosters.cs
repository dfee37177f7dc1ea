using Simulation.Configuration;

namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    public void StartBooster(string id, int amount, Parameters.PurchasedCurrencyConversion.CustomType type, QelTimespan duration) { }
}
