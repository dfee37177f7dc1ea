using Newtonsoft.Json.Linq;

namespace Simulation.Protocol;

/// <summary>A message in two JSON texts: a small header that names it, and its data. Two bytes in front tell the length of the header.</summary>
public abstract class SimpleJsonHeaderDataPacket : SimpleDataPacket
{
    private const int SizeOfHeaderLength = sizeof(ushort);

    protected SimpleJsonHeaderDataPacket(string dataType) => DataType = dataType;

    /// <summary>One that came in, under the name that its header has at a key.</summary>
    protected SimpleJsonHeaderDataPacket(ArraySegment<byte> received, string typeKey)
    {
        var headerLength = received.Count < SizeOfHeaderLength ? int.MaxValue : NetByteConverter.ReadUShort(received.Array!, received.Offset);
        if (headerLength > received.Count - SizeOfHeaderLength) throw new InvalidDataException($"a packet of {received.Count} bytes ends within its header");

        HeaderString = NetByteConverter.ReadString(received.Slice(SizeOfHeaderLength, headerLength));
        DataString = NetByteConverter.ReadString(received[(SizeOfHeaderLength + headerLength)..]);
        HeaderObject = JSON.From<JObject>(HeaderString);
        DataType = GetFromHeader<string>(typeKey);
    }

    public string DataType { get; }
    public override string Type => DataType;
    public string HeaderString { get; protected init; } = "";

    /// <summary>Only in a packet that came in.</summary>
    public JObject? HeaderObject { get; }

    protected T GetFromHeader<T>(string key) =>
        HeaderObject?[key] is JValue { Value: T value } ? value : throw new InvalidDataException($"the header of a packet has no {key}");

    protected override ArraySegment<byte> AsByteArrayUncompressedSegment(int prefixLength)
    {
        var start = prefixLength + SizeOfHeaderLength;
        var bytes = new byte[start + NetByteConverter.GetMaxByteCount(HeaderString.Length) + NetByteConverter.GetMaxByteCount(DataString.Length)];
        var headerLength = NetByteConverter.Write(HeaderString, bytes, start);
        NetByteConverter.Write(checked((ushort)headerLength), bytes, prefixLength);
        var dataLength = NetByteConverter.Write(DataString, bytes, start + headerLength);
        return new(bytes, 0, start + headerLength + dataLength);
    }
}
