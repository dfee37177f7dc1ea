using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Views;

/// <summary>Finds the looks of things by the names that the catalog gives them.</summary>
public static class Looks
{
    /// <summary>None when there is no such look.</summary>
    public static SceneObject? Find(Template? template) => template is null ? null : template.Load() ?? StandIns.Build(template.Name);
}
