using Engine.Scenes;

namespace Client.Garage;

/// <summary>A vehicle in a list. There are no lists yet.</summary>
public abstract class UILoopListItemVehicleBase : Component;
