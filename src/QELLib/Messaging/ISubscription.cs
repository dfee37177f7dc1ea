namespace QELLib.Messaging;

public interface ISubscription
{
    /// <summary>Whether messages of derived types come too.</summary>
    bool IncludeDerived { get; }
    void CallAction(IMessage message);
}
