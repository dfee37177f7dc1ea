using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Marks a page of the settings.</summary>
public sealed class UISettingsTab : Component;
