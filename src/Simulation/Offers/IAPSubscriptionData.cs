using Simulation.Configuration;

namespace Simulation.Offers;

/// <summary>A subscription that the player holds.</summary>
public partial class IAPSubscriptionData
{
    public Parameters.InAppProduct Info = null!;
    public Timestamp ValidUntil;
}
