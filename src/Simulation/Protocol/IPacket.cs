namespace Simulation.Protocol;

/// <summary>A message that can go out on a link.</summary>
public interface IPacket
{
    /// <summary>Names it in log lines.</summary>
    string Type { get; }

    /// <param name="compress">As both ends of the link have agreed.</param>
    /// <param name="prefixLength">Bytes to leave free in front, for the link.</param>
    ArraySegment<byte> AsByteArraySegment(bool compress, int prefixLength);
}
