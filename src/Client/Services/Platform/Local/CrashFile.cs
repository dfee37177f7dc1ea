using Engine.Time;

namespace Client.Services.Platform.Local;

/// <summary>Keeps the lines of the log, and what ended the program. It never says who plays.</summary>
internal sealed class CrashFile : ICrashLog
{
    private readonly LogFile _file = new("crash.log");

    public void Log(string line) => _file.Append(FormattableString.Invariant($"{Clock.UtcNow:yyyy-MM-dd HH:mm:ss} {line}"));
    public void SetUserId(string id) { }

    public void LogFatal(object exception)
    {
        Log($"FATAL {exception}");
        LocalFiles.Finish();
    }
}
