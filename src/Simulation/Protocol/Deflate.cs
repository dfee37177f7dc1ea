using System.IO.Compression;

namespace Simulation.Protocol;

/// <summary>Payloads as one raw DEFLATE stream, without anything around it.</summary>
internal static class Deflate
{
    /// <summary>Leaves some zero bytes free in front.</summary>
    public static ArraySegment<byte> Compress(ArraySegment<byte> payload, int prefixLength)
    {
        using var stream = new MemoryStream();
        stream.SetLength(prefixLength);
        stream.Position = prefixLength;
        // Its last block is written when it closes.
        using (var compressor = new DeflateStream(stream, CompressionLevel.Optimal, leaveOpen: true)) compressor.Write(payload);
        return new(stream.GetBuffer(), 0, (int)stream.Length);
    }

    /// <summary>Fails as soon as more than the limit comes out: a few bytes can stand for gigabytes.</summary>
    public static ArraySegment<byte> Inflate(ArraySegment<byte> payload, int limit)
    {
        using var inflater = new DeflateStream(new MemoryStream(payload.Array!, payload.Offset, payload.Count), CompressionMode.Decompress);
        using var result = new MemoryStream();
        var part = new byte[16 * 1024];
        while (inflater.Read(part) is > 0 and var count)
        {
            if (result.Length + count > limit) throw new InvalidDataException($"a payload of {payload.Count} bytes inflates to more than {limit}");
            result.Write(part, 0, count);
        }
        return new(result.GetBuffer(), 0, (int)result.Length);
    }
}
