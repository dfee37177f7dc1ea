namespace QELLib.Messaging;

/// <summary>Marks what can be published.</summary>
public interface IMessage;
