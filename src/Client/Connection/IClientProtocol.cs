namespace Client.Connection;

/// <summary>The player's end of a link, as far as whoever opens it must know it.</summary>
public interface IClientProtocol
{
    ConnectionState State { get; }
    void Disconnect();
}
