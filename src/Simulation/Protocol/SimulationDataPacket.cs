using Newtonsoft.Json;
using Simulation.Protocol.Payloads;

namespace Simulation.Protocol;

/// <summary>A message on the link between a player's window and the server that simulates the company.</summary>
public sealed class SimulationDataPacket : SimpleJsonHeaderDataPacket
{
    /// <summary>Both texts are made here: what happens to the payload later doesn't change the packet.</summary>
    public SimulationDataPacket(string dataType, int id, ParamBase data) : base(dataType)
    {
        ID = id;
        HeaderString = JSON.To(new Header { ID = id, Type = dataType });
        DataString = JSON.To(data);
    }

    public SimulationDataPacket(ArraySegment<byte> received) : base(received, nameof(Header.Type))
    {
        ID = checked((int)GetFromHeader<long>(nameof(Header.ID)));
        if (HeaderObject!.ContainsKey(nameof(Header.Happened))) Happened = new(GetFromHeader<long>(nameof(Header.Happened)));
    }

    private SimulationDataPacket(SimulationDataPacket first) : base(first.Type)
    {
        (ID, Happened, DataString) = (first.ID, first.Happened, first.DataString);
        HeaderString = JSON.To(new Header { ID = ID, Type = Type, Happened = Happened?.Milliseconds });
    }

    /// <summary>The number of an event, from 1 on in each direction; 0 for what the link itself sends.</summary>
    public int ID { get; }

    /// <summary>When in the sender's world. The other end learns it only of what is <see cref="Dated"/>.</summary>
    public Timestamp? Happened { get; init; }

    /// <summary>The same event, for an end that has to know when it happened: after a lost link, or where something counts from then on.</summary>
    public SimulationDataPacket Dated() => new(this);

    /// <summary>Gives none if the packet came without data.</summary>
    public T GetData<T>()
    {
        try { return JSON.From<T>(DataString)!; }
        catch (JsonException e)
        {
            var path = e is JsonReaderException reading ? reading.Path : (e as JsonSerializationException)?.Path;
            Logger.LogException(e, "NetworkingDataPacket unable to parse", typeof(T), "at path", path, "with message", e.Message);
            throw;
        }
    }

    public sealed class Header
    {
        public int ID;
        public required string Type;

        [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
        public long? Happened;
    }
}
