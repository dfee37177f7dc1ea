using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Hud;

/// <summary>Tells the parts of a counter what it counts.</summary>
public sealed class ResourceTypeHolder : Component
{
    public ResourceTypes resourceType;

    public ResourceTypes ResourceType => resourceType;
}
