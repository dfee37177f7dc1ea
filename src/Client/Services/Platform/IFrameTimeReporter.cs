namespace Client.Services.Platform;

/// <summary>Lets the system know how fast the game draws.</summary>
public interface IFrameTimeReporter
{
    /// <returns>0, or the number of an error.</returns>
    int Start();
}
