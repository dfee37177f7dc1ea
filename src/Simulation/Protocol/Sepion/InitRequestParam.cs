namespace Simulation.Protocol.Sepion;

/// <summary>A login: the player and his device.</summary>
public sealed class InitRequestParam : ParamBase
{
    public string? advertising_id;
    public int build;
    public string? device;

    /// <summary>The name that the device had when the game was first started on it.</summary>
    public string? device_stored;

    public string? installation;

    /// <summary>A run of the client.</summary>
    public string? instance;

    /// <summary>Wants a simulation server on its own machine.</summary>
    public bool local;

    public string? notification_token;

    /// <summary>Empty for somebody new.</summary>
    public string? player;

    public string? region;
    public int sbs_version;
    public string? store;
    public DeviceSystemInfo? system_info;
    public string? version;
}
