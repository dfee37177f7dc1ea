using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Events;
using Simulation.Players;
using Simulation.Protocol.Payloads.Link;

namespace Server.Tests;

/// <summary>The real client and a second player on one server. Both ends agree when a test is over.</summary>
public abstract class Together
{
    protected Duet Duet { get; private set; } = null!;
    protected Fellow Other { get; private set; } = null!;

    protected static PlayerData Me => PlayerData.Client!;
    protected static SandboxEventSender Send => HeadlessClient.World.SendEvent;

    [SetUp]
    public void Begin()
    {
        Duet = new();
        Other = new(Duet, "FELLOW01");
    }

    [TearDown]
    public void End()
    {
        try
        {
            Duet.Deliver();
            Assert.That(Duet.FindDifferences(), Is.Empty);
            Assert.That(Duet.TakeComplaints(), Is.Empty);
        }
        finally
        {
            Other.Dispose();
            Duet.Dispose();
        }
    }

    /// <summary>The client comes back; the other player doesn't, and his world is in its save only.</summary>
    protected void Restart(QelTimespan away = default)
    {
        Duet.Deliver();
        Other.Leave();
        Duet.BeginAnew(away);
    }

    /// <summary>The other player gets at a fresh start what the client has pieced together from the news.</summary>
    protected InitResponseParam AssertSameAlliance()
    {
        Duet.Deliver();
        var welcome = Other.Enter();
        Assert.That(Describe(welcome.Alliance!), Is.EqualTo(Describe(new(Me.Alliance!))));
        return welcome;

        static string Describe(AllianceData.Serialized alliance)
        {
            alliance.Members.Sort((a, b) => string.CompareOrdinal(a.Profile, b.Profile));
            return JSON.To(alliance);
        }
    }

    protected static List<string> ReadLines(string chat) => ChatManager.Client.GetOrCreate(chat).Messages.ConvertAll(line => line.GetMessage());
}
