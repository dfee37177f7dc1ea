using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Shopping;

/// <summary>A subscription that the player holds, or held: it stays in the record when it is over.</summary>
public partial class IAPSubscriptionData(Parameters.InAppProduct info, Timestamp validUntil)
{
    public Parameters.InAppProduct Info = info;
    public Timestamp ValidUntil = validUntil;

    public bool IsActive => ValidUntil > Timekeeper.CurrentPhysicsStamp;

    /// <summary>A product that is no longer sold keeps its name and brings nothing.</summary>
    public static IAPSubscriptionData Create(Serialized data) =>
        new(Parameters.Current.InAppProducts.Find(product => product.ID == data.ProductID) ?? new() { ID = data.ProductID }, data.ValidUntil);
}
