/*
 * Runs the guest's side of a line protocol over standard input and output. Serve builds the pilot,
 * then takes one command per input line, and Answer closes each with done or failed, where the
 * host stops reading. While a command runs, Ask can put a question on the same output and take the
 * next input line as its reply.
 */
namespace Player.Piloting;

/// <summary>The other end of <see cref="Guest"/>: this process is the guest, and its input and output lead to the host.</summary>
internal sealed class HostLine(int port) : IServerLine
{
    public int Port => port;

    /// <summary>Until the host is gone.</summary>
    public static void Serve(PilotOptions options, int port, string serverFolder)
    {
        // Stays null if the start throws: the host then reads failed, and the loop below never
        // begins.
        Pilot? pilot = null;
        Answer(() =>
        {
            if (options.Company is { } level) CompanySaves.Write(serverFolder, Guest.ID, level, options.Start, world => world.Player!.CompanyName = Guest.Name);
            pilot = new(options, new HostLine(port), Guest.ID);
        });
        using (pilot)
            while (pilot is not null && Console.ReadLine() is { } line) Answer(() => Do(pilot, line));
    }

    public string Ask(string line)
    {
        Console.WriteLine(Guest.Question + line);
        return Console.ReadLine() ?? throw new EndOfStreamException("The host is gone");
    }

    /// <summary>The host hears those.</summary>
    public List<string> TakeComplaints() => [];

    public void Dispose() { }

    private static void Do(Pilot pilot, string line)
    {
        if (line.StartsWith(Guest.FollowVerb, StringComparison.Ordinal)) pilot.Follow(line[Guest.FollowVerb.Length..]);
        else if (line == Guest.FinishVerb) pilot.Finish();
        else new Script(pilot, Say).Run(line);
    }

    private static void Answer(Action work)
    {
        try
        {
            work();
            Console.WriteLine(Guest.Done);
        }
        catch (Exception e)
        {
            Say(e is PilotException ? e.Message : $"{e}");
            Console.WriteLine(Guest.Failed);
        }
    }

    private static void Say(string text)
    {
        // The prefix goes before each line, so that a printed "done" arrives as "| done" and
        // doesn't end the host's reading early.
        foreach (var line in text.TrimEnd().Split('\n')) Console.WriteLine(Guest.Output + line);
    }
}
