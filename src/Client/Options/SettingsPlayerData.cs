namespace Client.Options;

/// <summary>The facts at the foot of the settings.</summary>
public readonly record struct SettingsPlayerData(string PlayerID, string BundleVersion);
