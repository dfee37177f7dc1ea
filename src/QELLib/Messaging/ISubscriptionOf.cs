/*
 * Ties a subscriber's callback to the aggregator through which it was made.
 */
namespace QELLib.Messaging;

/// <summary>Disposed, it ends.</summary>
public interface ISubscription<T> : IDisposable where T : IMessage
{
    Action<T> Action { get; }
    IEventAggregator EventAggregator { get; }
}
