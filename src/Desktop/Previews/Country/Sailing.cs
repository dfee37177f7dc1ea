/*
 * Places a boat and its wake on a track anew in each frame, from the clock alone, so no position
 * carries over from one frame to the next. The start step makes the wake object that the frame
 * step moves, and Way must be set before the first frame.
 */
using Art.Country;
using Engine.Drawing;
using Engine.Scenes;
using Engine.Time;

namespace Desktop.Previews.Country;

/// <summary>Sails round and round, rocks in the waves and draws a wake behind itself.</summary>
internal sealed class Sailing : Component
{
    private static readonly Mesh WakeShape = MakeWake();

    private SceneObject _wake = null!;

    public Track Way { get; set; } = null!;

    protected override void OnStart()
    {
        // A sibling of the boat, not its child: otherwise it would rock and bob along instead of
        // lying flat at 0.06.
        _wake = new SceneObject("Wake", Object.Parent);
        var renderer = _wake.Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material) = (WakeShape, Materials.Layer);
    }

    protected override void OnFrame()
    {
        float time = (float)Clock.Now;
        var (at, heading) = Way.At(time * 1.1f + 2);
        Object.LocalPosition = new(at.X, 0.05f * MathF.Sin(time * 1.4f) - 0.1f, at.Y);
        Object.LocalRotation = CountryBuilder.Turn(heading) * Engine.Values.Quaternion.Euler(0, 0, 5 * MathF.Sin(time * 0.9f));
        (_wake.LocalPosition, _wake.LocalRotation) = (new(at.X, 0.06f, at.Y), CountryBuilder.Turn(heading));
    }

    private static Mesh MakeWake()
    {
        // White even where it can't be seen, so that foam fades out without changing its hue.
        var clear = new Color32(255, 255, 255, 0);
        var foam = clear with { A = 180 };
        // The second triangle mirrors the first, which turns its winding round; the order 3, 5, 4
        // turns it back, so both face the same way.
        return new Mesh("wake")
        {
            Vertices = [new(0, 0, 1.3f), new(-1.5f, 0, -3.7f), new(-0.8f, 0, -2.7f), new(0, 0, 1.3f), new(1.5f, 0, -3.7f), new(0.8f, 0, -2.7f)],
            Colors = [foam, clear, clear, foam, clear, clear],
            Triangles = [0, 1, 2, 3, 5, 4],
        };
    }
}
