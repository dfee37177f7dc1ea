/*
 * Pins down the byte layout of packets and the errors that broken ones raise. Outgoing tests
 * compare the result of AsByteArraySegment with bytes built by hand. Incoming tests pass bytes to
 * the SimulationDataPacket constructor, which reads the header, and then call GetData, which reads
 * the rest.
 */
using System.IO.Compression;
using System.Text;
using Engine.Running;
using Newtonsoft.Json;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Link;

namespace Simulation.Tests.Protocol;

/// <summary>Messages byte by byte.</summary>
public sealed class PacketTests
{
    private static readonly SimulationDataPacket Packet = new("ChatMessage", 3, new ChatMessageParam { Chat = "en", Message = "Grüße €" });

    [Test]
    public void AHeaderStandsBehindItsLength()
    {
        var segment = Packet.AsByteArraySegment(compress: false, prefixLength: 4);

        var header = """{"ID":3,"Type":"ChatMessage"}""";
        // Four zero bytes are room for the prefix. The header's length follows in two bytes, high
        // byte first: 29 characters give 0 and 29. The data has no length of its own and runs to
        // the end.
        byte[] expected = [0, 0, 0, 0, 0, (byte)header.Length, .. Encoding.UTF8.GetBytes(header), .. """{"Chat":"en","Message":"Grüße €"}"""u8];
        Assert.That((segment.Offset, segment.ToArray()), Is.EqualTo((0, expected)));
    }

    [Test]
    public void AHandshakeIsABareText()
    {
        Assert.That(new HandshakePacket("us").AsByteArraySegment(false, 0).ToArray(), Is.EqualTo("""{"Protocol":"us"}"""u8.ToArray()));
        Assert.That(new Simulation.Protocol.Sepion.HandshakePacket("us", "client").AsByteArraySegment(false, 0).ToArray(),
            Is.EqualTo("""{"mode":"client","protocol":"us"}"""u8.ToArray()));
    }

    [Test]
    public void ACompressedPacketIsThePlainOneWithinARawStream()
    {
        var compressed = Packet.AsByteArraySegment(compress: true, prefixLength: 4);

        using var inflated = new MemoryStream();
        // The prefix stays outside the compression, so it is cut off first. DeflateStream expects
        // raw deflate data and would fail on a zlib or gzip frame.
        new DeflateStream(new MemoryStream([.. compressed[4..]]), CompressionMode.Decompress).CopyTo(inflated);
        Assert.That(compressed[..4], Is.All.Zero);
        Assert.That(inflated.ToArray(), Is.EqualTo(Packet.AsByteArraySegment(compress: false, prefixLength: 0).ToArray()));
    }

    [Test]
    public void APacketArrivesAsItWasSent()
    {
        var received = new SimulationDataPacket(Packet.AsByteArraySegment(false, 4)[4..]);

        Assert.That((received.Type, received.ID, received.GetData<ChatMessageParam>().Message), Is.EqualTo(("ChatMessage", 3, "Grüße €")));
    }

    [Test]
    public void APacketWithoutDataHasNone() => Assert.That(Read("""{"ID":0,"Type":"Ping"}""").GetData<PingParam>(), Is.Null);

    /// <summary>
    /// 4294967296 is 2 to the power of 32, one more than 32 bits can hold, and must not wrap around
    /// to 0.
    /// </summary>
    [TestCase("""{"Type":"Ping"}""", TestName = "no number")]
    [TestCase("""{"ID":"1","Type":"Ping"}""", TestName = "a text for a number")]
    [TestCase("""{"ID":4294967296,"Type":"Ping"}""", TestName = "a number out of range")]
    [TestCase("""{"ID":1,"Type":null}""", TestName = "no type")]
    [TestCase("[]", TestName = "a list")]
    [TestCase("null", TestName = "nothing")]
    [TestCase("", TestName = "no header")]
    public void AFaultyHeaderIsRefused(string header) => Assert.That(() => Read(header), Throws.Exception);

    /// <summary>
    /// With 0 or 1 bytes the two-byte length is incomplete; 20 bytes leave 18 for a header that
    /// claims 29.
    /// </summary>
    [TestCase(0)]
    [TestCase(1)]
    [TestCase(20)]
    public void APacketThatEndsWithinItsHeaderIsRefused(int count) =>
        Assert.That(() => new SimulationDataPacket(Packet.AsByteArraySegment(false, 0)[..count]), Throws.InstanceOf<InvalidDataException>());

    [Test]
    public void DataThatDoesNotFitIsLoggedAndRefused()
    {
        using var host = new TestHost();
        foreach (var data in (string[])["""{"Level":"high"}""", """{"Level":""", "{\"Other\":" + new string('[', 100)])
        {
            var packet = Read("""{"ID":1,"Type":"RoadUnlock"}""", data);
            // Read has already accepted the header, so the error comes from GetData alone, and
            // each attempt logs one line.
            Assert.That(packet.GetData<LevelParam>, Throws.InstanceOf<JsonException>());
            Assert.That(host.TakeLines(), Has.Count.EqualTo(1));
        }
    }

    private static SimulationDataPacket Read(string header, string data = "")
    {
        // One byte holds the length, so a header must stay below 256 characters, and in ASCII,
        // where characters and bytes count the same.
        byte[] bytes = [0, (byte)header.Length, .. Encoding.UTF8.GetBytes(header + data)];
        return new(bytes);
    }
}
