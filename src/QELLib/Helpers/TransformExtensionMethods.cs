using Engine.Scenes;

namespace QELLib.Helpers;

public static class TransformExtensionMethods
{
    /// <summary>Right where its parent is, unturned and in full size.</summary>
    public static void Reset(this SceneObject transform) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static void CopyLocal(this SceneObject transform, SceneObject other) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (other.LocalPosition, other.LocalRotation, other.LocalScale);

    /// <summary>Moves it below another parent, where it takes the same local place.</summary>
    public static void Reparent(this SceneObject transform, SceneObject? newParent) => transform.SetParent(newParent, keepWorld: false);

    public static void ClearAllChildren(this SceneObject transform) => transform.DestroyChildren();

    /// <summary>Destroys every object from here downwards that carries a component of a type, inactive ones too.</summary>
    public static void ClearAllChildren<T>(this SceneObject transform) where T : Component
    {
        foreach (var component in transform.GetBelow<T>(evenInactive: true)) component.Object.Destroy();
    }
}
