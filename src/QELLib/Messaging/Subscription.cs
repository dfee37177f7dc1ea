/*
 * Holds one callback and adapts it to the untyped call that the aggregator makes when it
 * publishes.
 */
namespace QELLib.Messaging;

public sealed class Subscription<T>(IEventAggregator eventAggregator, Action<T> action, bool includeDerived) : ISubscription, ISubscription<T>
    where T : IMessage
{
    public IEventAggregator EventAggregator { get; } = eventAggregator ?? throw new ArgumentNullException(nameof(eventAggregator));
    public Action<T> Action { get; } = action ?? throw new ArgumentNullException(nameof(action));
    public bool IncludeDerived { get; } = includeDerived;

    /// <summary>
    /// The cast holds for Publish, which finds this subscription only under T, reached from the
    /// message's own type or a base.
    /// </summary>
    public void CallAction(IMessage message) => Action((T)message);
    public void Dispose() => EventAggregator.UnSubscribe(this);
}
