namespace QELLib.Messaging;

/// <summary>Hands a message to everybody who asked for its type, in the order in which they asked.</summary>
public sealed class EventAggregator : IEventAggregator
{
    private readonly Dictionary<Type, List<ISubscription>> _subscriptions = [];

    /// <summary>Goes by the type that the call names, then by its bases. An error in a subscriber ends it.</summary>
    public void Publish<T>(T message) where T : IMessage
    {
        if (message is null) throw new ArgumentNullException(nameof(message));

        for (var type = typeof(T); type is not null; type = type.BaseType)
        {
            if (!_subscriptions.TryGetValue(type, out var subscriptions)) continue;
            // Subscribers may come and go meanwhile.
            foreach (var subscription in subscriptions.ToArray())
                if (type == typeof(T) || subscription.IncludeDerived) subscription.CallAction(message);
        }
    }

    public ISubscription<T> Subscribe<T>(Action<T> action, bool includeDerived) where T : IMessage
    {
        var subscription = new Subscription<T>(this, action, includeDerived);
        _subscriptions.AddValueToListForKey(typeof(T), subscription);
        return subscription;
    }

    public void UnSubscribe<T>(ISubscription<T> subscription) where T : IMessage
    {
        if (_subscriptions.TryGetValue(typeof(T), out var subscriptions)) subscriptions.Remove((ISubscription)subscription);
    }

    public void ClearAllSubscriptions() => ClearAllSubscriptions(null);

    public void ClearAllSubscriptions(Type[]? exceptMessages)
    {
        foreach (var type in _subscriptions.Keys)
            if (exceptMessages is null || !exceptMessages.Contains(type)) _subscriptions.Remove(type);
    }
}
