using System.Globalization;
using Client.Connection;

namespace Server.Tests;

/// <summary>A match of the sample company, over a wire that can be tampered with.</summary>
public sealed class Duet : IDisposable
{
    public const string CheatWord = "sesame";

    private readonly Match _match;
    private int _answers;

    public Duet()
    {
        Server = new("--manual", "--cheat-word", CheatWord);
        SampleCompany.WriteTo(Server.Folder);
        Wire = new(Server.Port);
        _match = new(Server, SampleCompany.Now);
        // The same requests and deals in each run.
        _match.SetServer(seed: 1);
        _match.Enter(new(Wire.Port, SampleCompany.Now, SampleCompany.ID, SampleCompany.Installation));
        Deliver();
    }

    public ServerProcess Server { get; }
    public Wire Wire { get; }
    public HeadlessClient Client => _match.Client;

    /// <summary>Lets all messages arrive, also the answers, and gives the types of those that came to the client since the last time.</summary>
    public string Deliver()
    {
        var types = _match.Deliver().Select(word => word.Split(':'))
            .Where(parts => int.Parse(parts[0], CultureInfo.InvariantCulture) > _answers).Select(parts => parts[1]).ToList();
        _answers = HeadlessClient.World.PacketQueuePointerIn;
        return string.Join(' ', types);
    }

    public void Step(int count)
    {
        _match.Step(count);
        Deliver();
    }

    /// <summary>The server hears all at once, but nothing that it says arrives before the next delivery.</summary>
    public void StepUnheard(int count)
    {
        bool HasHeard() => Server.Ask($"events {SampleCompany.ID}").StartsWith($"{HeadlessClient.World.PacketQueuePointerOut} ", StringComparison.Ordinal);
        Assert.That(SpinWait.SpinUntil(HasHeard, TimeSpan.FromSeconds(HeadlessClient.Patience)));
        _match.Step(count);
    }

    /// <summary>The client throws its world away and gets the server's.</summary>
    public void BeginAnew()
    {
        ClientConnectionManager.Instance.Expunged();
        WaitForNewWorld();
    }

    /// <summary>The server stops, and runs again after a time that nobody has lived through.</summary>
    public void BeginAnew(QelTimespan away)
    {
        Server.Stop();
        _match.MoveClock(away);
        Server.Start("--manual");
        _match.SetServer(seed: 1);
        BeginAnew();
    }

    public void CutUntilTheServerKnows()
    {
        Wire.Cut();
        WaitUntilTheServerIsAlone();
    }

    public void WaitUntilTheServerIsAlone() => _match.AwaitDeparture(SampleCompany.ID);

    public void WaitForNewWorld()
    {
        Client.Until(() => !HeadlessClient.IsPlaying);
        Client.Until(() => HeadlessClient.IsPlaying);
        _answers = 0;
        Deliver();
    }

    public void Leap(QelTimespan time) => _match.Leap(time);
    public List<string> FindDifferences() => _match.FindDifferences();
    public List<string> TakeComplaints() => _match.TakeComplaints();

    public void Dispose()
    {
        Wire.Dispose();
        _match.Dispose();
    }
}
