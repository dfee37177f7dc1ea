namespace Simulation.Protocol.Payloads.Link;

/// <summary>A login: the player, his device, and the world that he still holds.</summary>
public sealed class InitRequestParam : InitCommonParam
{
    public int Build;
    public string? Device;

    /// <summary>The name that the device had when the game was first started on it.</summary>
    public string? DeviceStored;

    public string? FirebaseToken;
    public string? Installation;
    public string? LanguageCodeISO;
    public string? LanguageTagIETF;
    public string? LocalizationLanguageCode;
    public string? LocalizationLanguageName;
    public string? Player;
    public string? RegionCodeISO;

    /// <summary>The world on the server that the client's was made from; none asks for a fresh start.</summary>
    public string? ResumeInstance;

    /// <summary>Number of the last event that the client received.</summary>
    public int ResumePointer;

    public int SimulationVersion;
    public string? Store;
    public QelTimespan UTCOffset;
    public string? Version;
}
