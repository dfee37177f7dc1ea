using Engine.Scenes;

namespace Client.Views;

/// <summary>Sits at the root of all vehicles, where the guided start can hold them back.</summary>
public sealed class VehiclesHolder : Component;
