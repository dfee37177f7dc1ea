using Client.Views.Vehicles;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Views.Buildings;

/// <summary>The common part of buildings on the map and their previews.</summary>
public static class Building
{
    /// <summary>A copy of a look, below a view.</summary>
    public static SceneObject Spawn(SceneObject template, SceneObject parent, Quaternion rotation)
    {
        var look = template.Copy(parent);
        look.LocalRotation = rotation;
        return look;
    }

    public static void Spawn(SceneObject template, SceneObject parent, out SceneObject look) => look = Spawn(template, parent, Quaternion.Identity);
    public static void SetLocalPos(Vector3 position, SceneObject look) => look.LocalPosition = position;

    /// <summary>The vehicle under a tap: it stands before the building that was hit.</summary>
    public static Vehicle? CheckVehicleOverlap(PointerEvent? e)
    {
        if (e is null) return null;
        foreach (var hit in Pointer.RaycastAll(e.Position))
            if (hit.Object?.Get<Vehicle>() is { } vehicle) return vehicle;
        return null;
    }
}
