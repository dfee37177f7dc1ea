using Newtonsoft.Json;
using Simulation.Protocol.Sepion;

namespace Simulation.Protocol;

/// <summary>A message between a client and the hub.</summary>
public sealed class SepionClientDataPacket : SimpleJsonHeaderDataPacket
{
    public SepionClientDataPacket(string dataType, ParamBase data) : base(dataType)
    {
        HeaderString = JSON.To(new Header { type = dataType });
        DataString = JSON.To(data);
    }

    public SepionClientDataPacket(ArraySegment<byte> received) : base(received, nameof(Header.type)) { }

    /// <summary>Gives none if the packet came without data.</summary>
    public T GetData<T>()
    {
        try { return JSON.From<T>(DataString)!; }
        catch (JsonException)
        {
            // The data names devices and players, so the log gets its length only.
            Logger.Log("SepionClientDataPacket unable to parse", typeof(T), "from", DataString.Length, "characters");
            throw;
        }
    }

    public sealed class Header
    {
        public required string type;
    }
}
