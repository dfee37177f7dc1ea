using System.Diagnostics;

namespace Player;

/// <summary>A server of its own for whoever needs one: a program beside it, with its folder and its ports.</summary>
public sealed class ServerProcess : IServerLine
{
    private const int SecondsToWait = 120;

    private static readonly string[] Complaints = ["refuses", "failed", "ERROR", "Exception"];

    private readonly List<string> _errors = [];
    private Process _process = null!;
    private long _logRead;
    private bool _answers;

    /// <param name="words">More for its command line.</param>
    public ServerProcess(params string[] words) => Start(words);

    public string Folder { get; } = Directory.CreateTempSubdirectory("server").FullName;

    /// <summary>The port of the hub; the worlds are at the next one.</summary>
    public int Port { get; } = Ports.FindPair();

    public string Errors => string.Join('\n', _errors);

    public int ProcessID => _process.Id;

    /// <summary>In bytes.</summary>
    public long Memory
    {
        get
        {
            _process.Refresh();
            return _process.WorkingSet64;
        }
    }

    /// <summary>Again, after it has ended, in the same folder and at the same ports.</summary>
    public void Start(params string[] words)
    {
        var command = new ProcessStartInfo("dotnet") { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (var word in (string[])[Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--data", Folder, "--port", $"{Port}", .. words])
            command.ArgumentList.Add(word);
        // The server lives too briefly to gain from watching its own code, or from listening for tools that would.
        command.Environment["DOTNET_TieredPGO"] = command.Environment["DOTNET_EnableDiagnostics"] = "0";
        _process = Process.Start(command)!;
        _process.ErrorDataReceived += (_, line) =>
        {
            if (line.Data is not null) _errors.Add(line.Data);
        };
        _process.BeginErrorReadLine();
        var answer = ReadLine();
        // One that has ended has said why; its last words may still be on their way.
        if (answer.Length == 0) _process.WaitForExit();
        _answers = words.Contains("--manual");
        if (answer != "ready") throw new InvalidOperationException($"The server said \"{answer}\" instead of being ready. {Errors}");
    }

    /// <summary>Gives the line with which it answers; none if the line has no answer.</summary>
    public string Ask(string line)
    {
        _process.StandardInput.WriteLine(line);
        return ReadLine();
    }

    public List<string> TakeComplaints()
    {
        // On a busy machine its last lines may not be in the file yet.
        if (_answers) Ask("settle");
        using var log = new FileStream(Path.Combine(Folder, "server.log"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        // A full log has made place for a new one.
        log.Position = log.Length < _logRead ? 0 : _logRead;
        var text = new StreamReader(log).ReadToEnd();
        _logRead = log.Position;
        return [.. text.Split('\n').Where(line => Complaints.Any(line.Contains))];
    }

    public void Kill()
    {
        _answers = false;
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    /// <summary>As the game does it. Gives the code with which it has ended.</summary>
    public int Stop()
    {
        _answers = false;
        _process.StandardInput.WriteLine("stop");
        if (!_process.WaitForExit(TimeSpan.FromSeconds(SecondsToWait))) throw new TimeoutException("The server doesn't stop");
        using (_process) return _process.ExitCode;
    }

    public void Dispose()
    {
        try { Kill(); }
        catch (InvalidOperationException) { }    // the test has ended it
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>The next one of its output.</summary>
    public string ReadLine()
    {
        var line = _process.StandardOutput.ReadLineAsync();
        return line.Wait(TimeSpan.FromSeconds(SecondsToWait)) ? line.Result ?? "" : throw new TimeoutException("The server says nothing");
    }
}
