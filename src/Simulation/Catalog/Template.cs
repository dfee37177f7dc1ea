using Engine.Logs;
using Engine.Scenes;
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A prepared tree of scene objects by name. Only the player's side has the tree; everybody else may hold and compare it.</summary>
[JsonConverter(typeof(NameConverter))]
public sealed record Template(string Name)
{
    /// <summary>A view without a builder is an error. A model may be missing where nothing is drawn.</summary>
    public SceneObject? Load()
    {
        var template = Templates.Load(Name);
        if (template is null && Name.StartsWith("view/", StringComparison.Ordinal)) Log.Error($"Nothing builds the template \"{Name}\"");
        return template;
    }
}
