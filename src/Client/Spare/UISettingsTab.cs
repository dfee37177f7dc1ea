using Engine.Scenes;

namespace Client.Spare;

/// <summary>Marks a page of the settings.</summary>
public sealed class UISettingsTab : Component;
