/*
 * Connects publishers and subscribers through the message type alone; a subscription can be ended
 * singly or cleared with others.
 */
namespace QELLib.Messaging;

public interface IEventAggregator
{
    void Publish<T>(T message) where T : IMessage;
    ISubscription<T> Subscribe<T>(Action<T> action, bool includeDerived) where T : IMessage;
    void UnSubscribe<T>(ISubscription<T> subscription) where T : IMessage;
    void ClearAllSubscriptions();
    void ClearAllSubscriptions(Type[]? exceptMessages);
}
