namespace Client.Options;

/// <summary>What stands at the foot of the settings.</summary>
public readonly record struct SettingsPlayerData(string PlayerID, string BundleVersion);
