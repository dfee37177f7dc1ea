/*
 * Fetches through Templates instead of Resources; the base still checks the path and logs
 * failures.
 */
using Engine.Scenes;

namespace QELLib.Assets;

/// <summary>Names a template.</summary>
public sealed class SceneObjectResource : AppResource<SceneObject>
{
    protected override SceneObject? Load(string path) => Templates.Load(path);
}
