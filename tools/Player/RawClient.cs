using System.Buffers.Binary;
using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Newtonsoft.Json.Linq;
using Simulation.Protocol;

namespace Player;

/// <summary>Speaks to a server byte by byte, and need not be polite.</summary>
public sealed class RawClient : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly TcpClient _socket;
    private readonly NetworkStream _stream;

    /// <param name="port">The port of the hub or of the worlds.</param>
    /// <param name="from">The address of this end; none for the usual one.</param>
    public RawClient(int port, IPAddress? from = null)
    {
        _socket = new(new IPEndPoint(from ?? IPAddress.Loopback, 0));
        _socket.Connect(IPAddress.Loopback, port);
        _socket.NoDelay = true;
        _stream = _socket.GetStream();
        _stream.ReadTimeout = (int)Patience.TotalMilliseconds;
    }

    /// <summary>The highest number of the events sent so far.</summary>
    public int LastNumber { get; private set; }

    /// <summary>Asks the hub for a company, and gives its ID.</summary>
    public static string Register(int hubPort, string installation, string player = "", IPAddress? from = null) =>
        (string?)Ask(hubPort, installation, player, from: from)["id"] ?? "";

    /// <param name="hubPort">The port of the hub.</param>
    /// <param name="installation">From where he plays.</param>
    /// <param name="player">His ID; empty for somebody new.</param>
    /// <param name="version">The simulation's.</param>
    /// <param name="from">The address of this end; none for the usual one.</param>
    /// <param name="build">None for that of this program.</param>
    public static JToken Ask(int hubPort, string installation, string player, int version = SimulatorProtocol.SimulationVersion, IPAddress? from = null, string? build = null)
    {
        using var hub = new RawClient(hubPort, from);
        hub.Send("""{"mode":"client","protocol":"veloragrand-sepion"}""");
        hub.Receive(isDeflated: false);
        var question = new JObject
        {
            ["player"] = player,
            ["installation"] = installation,
            ["sbs_version"] = version,
            ["version"] = build ?? BuildMark.Version,
        };
        hub.Write(Pack("""{"type":"Init"}""", question.ToString()));
        return hub.Receive(isDeflated: false).Data;
    }

    /// <summary>Opens a company, and gives the answer.</summary>
    public JToken Enter(string player, string installation, string instance = "a window", string? resume = null)
    {
        Greet();
        Send("Init", 0, new JObject
        {
            ["Player"] = player,
            ["Installation"] = installation,
            ["Instance"] = instance,
            ["SimulationVersion"] = SimulatorProtocol.SimulationVersion,
            ["Version"] = BuildMark.Version,
            ["UTCOffset"] = 0,
            ["ResumeInstance"] = resume
        });
        return Receive().Data;
    }

    public void Greet()
    {
        Send("""{"Protocol":"VeloragrandSimulator"}""");
        Receive(isDeflated: false);
    }

    public void Send(string type, int id, JToken data)
    {
        LastNumber = Math.Max(LastNumber, id);
        Write(Deflate(Pack($$"""{"ID":{{id}},"Type":"{{type}}"}""", data.ToString())));
    }

    public void Send(string text) => Write(Encoding.UTF8.GetBytes(text));

    /// <summary>A whole message, behind its length.</summary>
    public void Write(byte[] payload)
    {
        Span<byte> length = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(length, payload.Length);
        WriteBare([.. length, .. payload]);
    }

    public void WriteBare(byte[] bytes) => _stream.Write(bytes);

    public (string Type, JToken Data) Receive(bool isDeflated = true)
    {
        var length = new byte[sizeof(int)];
        _stream.ReadExactly(length);
        var payload = new byte[BinaryPrimitives.ReadInt32BigEndian(length)];
        _stream.ReadExactly(payload);
        if (isDeflated) payload = Inflate(payload);
        var header = 2 + BinaryPrimitives.ReadUInt16BigEndian(payload);
        var name = JObject.Parse(Encoding.UTF8.GetString(payload, 2, header - 2));
        return ((string?)(name["Type"] ?? name["type"]) ?? "", JToken.Parse(Encoding.UTF8.GetString(payload, header, payload.Length - header)));
    }

    /// <summary>The next message of a type; others are let pass.</summary>
    public JToken ReceiveNext(string type)
    {
        while (true)
            if (Receive() is var (name, data) && name == type) return data;
    }

    /// <summary>Whether the server still answers. It has worked through everything before, if that was much or little.</summary>
    public bool IsAlive()
    {
        try
        {
            Send("Ping", 0, new JObject { ["First"] = 5 });
            while (true)
                if (Receive() is var (name, data) && name is "Ping" or "Expunged") return (int?)data["First"] == 5;
        }
        catch (IOException) { return false; }
    }

    /// <summary>Whether the server hangs up.</summary>
    public bool IsClosed()
    {
        try
        {
            var buffer = new byte[4096];
            while (_stream.Read(buffer) > 0) { }
            return true;
        }
        catch (IOException e) when (e.InnerException is SocketException { SocketErrorCode: SocketError.TimedOut or SocketError.WouldBlock }) { return false; }
        catch (IOException) { return true; }
    }

    public void Dispose() => _socket.Dispose();

    public static byte[] Pack(string header, string data)
    {
        var name = Encoding.UTF8.GetBytes(header);
        return [(byte)(name.Length >> 8), (byte)name.Length, .. name, .. Encoding.UTF8.GetBytes(data)];
    }

    public static byte[] Deflate(byte[] payload)
    {
        using var result = new MemoryStream();
        using (var stream = new DeflateStream(result, CompressionLevel.Fastest, leaveOpen: true)) stream.Write(payload);
        return result.ToArray();
    }

    private static byte[] Inflate(byte[] payload)
    {
        using var result = new MemoryStream();
        using var stream = new DeflateStream(new MemoryStream(payload), CompressionMode.Decompress);
        stream.CopyTo(result);
        return result.ToArray();
    }
}
