using Engine.Scenes;
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A prepared tree of scene objects by name. Only the player's side has the tree; everybody else may hold and compare it.</summary>
[JsonConverter(typeof(NameConverter))]
public sealed record Template(string Name)
{
    public SceneObject? Load() => Templates.Load(Name);
}
