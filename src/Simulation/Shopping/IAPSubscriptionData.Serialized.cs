/*
 * Holds a subscription as product ID and end stamp, from which IAPSubscriptionData.Create builds
 * it again.
 */
namespace Simulation.Shopping;

public partial class IAPSubscriptionData
{
    public class Serialized
    {
        public string ProductID = "";
        public Timestamp ValidUntil;

        public Serialized() { }

        public Serialized(IAPSubscriptionData data) => (ProductID, ValidUntil) = (data.Info.ID, data.ValidUntil);
    }
}
