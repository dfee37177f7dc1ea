namespace Simulation.Protocol;

/// <summary>Cuts a stream of bytes into the payloads that were written to it, each behind its length.</summary>
internal sealed class PayloadCutter
{
    private byte[] _data = [];
    private int _start;
    private int _end;

    public void Append(ReadOnlySpan<byte> bytes)
    {
        // Payloads that were cut from the old array may still be unread, so what is left of it moves to a new one.
        if (_start > 0 || _end + bytes.Length > _data.Length)
        {
            var left = _data.AsSpan(_start.._end);
            var data = new byte[Math.Max(left.Length + bytes.Length, 2 * left.Length)];
            left.CopyTo(data);
            (_data, _start, _end) = (data, 0, left.Length);
        }
        bytes.CopyTo(_data.AsSpan(_end));
        _end += bytes.Length;
    }

    /// <summary>The next payload, if all of it is here. An impossible length fails at once: its bytes would never come.</summary>
    public bool TryCut(int maxSize, out ArraySegment<byte> payload)
    {
        payload = default;
        var count = _end - _start - TcpSocketConnection.SizeOfPrefix;
        if (count < 0) return false;

        var size = NetByteConverter.ReadInt(_data, _start);
        if (size < 0 || size > maxSize) throw new InvalidDataException($"a message of {size} bytes was announced, at most {maxSize} are allowed");
        if (count < size) return false;

        payload = new(_data, _start + TcpSocketConnection.SizeOfPrefix, size);
        _start += TcpSocketConnection.SizeOfPrefix + size;
        return true;
    }
}
