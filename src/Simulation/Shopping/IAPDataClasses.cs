namespace Simulation.Shopping;

public static class IAPDataClasses
{
    /// <summary>One of the benefits of a subscription.</summary>
    public class SubscriptionAndAmount
    {
        public QelTimespan Timespan;
        public string Type = "";
        public int Value;
    }
}
