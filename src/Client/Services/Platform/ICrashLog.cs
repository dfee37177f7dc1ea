namespace Client.Services.Platform;

/// <summary>Keeps what led to a crash. It may be called from any thread.</summary>
public interface ICrashLog
{
    void Log(string line);

    /// <summary>The program ends as soon as this returns.</summary>
    void LogFatal(object exception);

    void SetUserId(string id);
}
