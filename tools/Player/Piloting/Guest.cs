using System.Diagnostics;

namespace Player.Piloting;

/// <summary>
/// Another pilot in another process, who does what lines of a script say. Only one of the two plays at a time; the other one's
/// world follows each step. The guest has no line to the server, so the host asks for him.
/// </summary>
public sealed class Guest : IDisposable
{
    /// <summary>The player and the name of the guest's grown company.</summary>
    public const string ID = "GUEST002", Name = "Guest Haulage";

    // The beginnings of the guest's lines.
    internal const string Question = "? ", Output = "| ", Done = "done", Failed = "failed";

    // The host's own words, beside those of scripts.
    internal const string FollowVerb = "follow ", FinishVerb = "finish";

    private readonly Pilot _host;
    private readonly ServerProcess _server;
    private readonly Process _process;
    private bool _isPlaying;
    private bool _isClosed;

    internal Guest(Pilot host, ServerProcess server, int? company)
    {
        (_host, _server) = (host, server);
        string[] who = company is null ? ["--no-tutorial"] : ["--company", $"{company}"];
        string[] words = [typeof(Guest).Assembly.Location, "--guest", $"{server.Port}", $"{host.Now.Milliseconds}", server.Folder, .. who];
        _process = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        try { Listen(isPlaying: true); }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Fails if he does.</summary>
    /// <param name="script">One line or more.</param>
    /// <returns>All that the lines print.</returns>
    public string Do(string script) => string.Concat(script.Split('\n').Select(line =>
    {
        if (line.Trim() is "close" or "open" or "restart") _isClosed = line.Trim() == "close";
        _process.StandardInput.WriteLine(line);
        return Listen(isPlaying: true);
    }));

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    internal void Finish() => Do(FinishVerb);

    /// <summary>His game is closed while the server is gone.</summary>
    internal void StayAway(TimeSpan absence, Action meanwhile)
    {
        var wasClosed = _isClosed;
        Do("close");
        meanwhile();
        Follow($"leap {(long)absence.TotalMilliseconds}");
        if (!wasClosed) Do("open");
    }

    internal void Follow(string command)
    {
        // He has given this command himself.
        if (_isPlaying) return;
        _process.StandardInput.WriteLine(FollowVerb + command);
        Listen(isPlaying: false);
    }

    private string Listen(bool isPlaying)
    {
        var output = "";
        _isPlaying = isPlaying;
        try
        {
            for (var line = ReadLine(); line != Done; line = ReadLine())
            {
                if (line is null or Failed) throw new PilotException($"The guest has failed: {output}");
                if (line.StartsWith(Question, StringComparison.Ordinal)) _process.StandardInput.WriteLine(Answer(line[Question.Length..]));
                else output += (line.StartsWith(Output, StringComparison.Ordinal) ? line[Output.Length..] : line) + '\n';
            }
            return output;
        }
        finally { _isPlaying = false; }
    }

    private string Answer(string question) => question.Split(' ')[0] is "step" or "run" or "leap" ? _host.Command(question) : _server.Ask(question);

    private string? ReadLine()
    {
        var line = _process.StandardOutput.ReadLineAsync();
        return line.Wait(TimeSpan.FromSeconds(2 * HeadlessClient.Patience)) ? line.Result : throw new PilotException("The guest says nothing");
    }
}
