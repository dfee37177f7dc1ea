using Engine.Cameras;
using Engine.Scenes;

namespace Client.Cameras;

public static class Billboard
{
    private const float HalfScreen = 540; // canvas units

    /// <summary>Turns a part of a canvas in the world to the player, and keeps its size on the screen.</summary>
    public static void Face(SceneObject thing, Camera camera)
    {
        var eye = camera.Object;
        thing.Rotation = eye.Rotation;
        var distance = Vector3.Dot(thing.Position - eye.Position, eye.Forward);
        thing.LocalScale = Vector3.One * (distance * MathF.Tan(camera.FieldOfView / 2 / Maths.Degrees) / HalfScreen);
    }
}
