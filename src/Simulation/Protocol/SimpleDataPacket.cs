/*
 * Holds a message's text and turns it into bytes for a link. AsByteArraySegment picks the plain or
 * the compressed form; a subclass with another layout overrides the plain one, and compression
 * follows, as it starts from that.
 */
namespace Simulation.Protocol;

/// <summary>A message that is one text.</summary>
public abstract class SimpleDataPacket : IPacket
{
    protected SimpleDataPacket() { }

    /// <summary>One that came in: the text is the whole payload.</summary>
    protected SimpleDataPacket(ArraySegment<byte> received) => DataString = NetByteConverter.ReadString(received);

    public string DataString { get; protected init; } = "";
    public abstract string Type { get; }

    public virtual ArraySegment<byte> AsByteArraySegment(bool compress, int prefixLength) =>
        compress ? AsByteArrayCompressedSegment(prefixLength) : AsByteArrayUncompressedSegment(prefixLength);

    /// <summary>
    /// The plain bytes are made without a prefix, so that the room for it isn't compressed along
    /// with them.
    /// </summary>
    protected virtual ArraySegment<byte> AsByteArrayCompressedSegment(int prefixLength) => Deflate.Compress(AsByteArrayUncompressedSegment(0), prefixLength);

    protected virtual ArraySegment<byte> AsByteArrayUncompressedSegment(int prefixLength)
    {
        // Sized for the longest encoding, so the array may be larger than the message: the
        // segment's count tells where it ends, prefix included.
        var bytes = new byte[prefixLength + NetByteConverter.GetMaxByteCount(DataString.Length)];
        return new(bytes, 0, prefixLength + NetByteConverter.Write(DataString, bytes, prefixLength));
    }
}
