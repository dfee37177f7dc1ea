namespace Server.Links;

/// <summary>Somebody who has come in, whatever he wants.</summary>
public interface ILink
{
    ServerConnection Line { get; }
    void Disconnect();
}
