namespace Simulation.Protocol.Payloads.Account;

/// <summary>Everything that the support needs to see what the player saw.</summary>
public sealed class LogScreenshotParam : ParamBase
{
    public required string ClientState;
    public required string ID;
    public required string InitResponse;
    public required string Log;
    public required string Log1;
    public required string Log2;
    public required string Log3;
    public required string Log4;
    public string? PlayerSandbox;

    /// <summary>As a PNG file.</summary>
    public byte[]? Screenshot;

    public required string Timestamp;
    public required string Trigger;
}
