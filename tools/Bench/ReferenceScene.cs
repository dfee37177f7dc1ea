/*
 * Builds a fixed scene by arithmetic alone, without chance, so that two runs measure the same
 * load. Build hangs camera, sun, land, vehicles and interface under one root and returns it; the
 * caller runs frames and later passes that root to Halt. Driving moves the vehicles until then.
 */
using Art.Models;
using Client.Widgets;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;

namespace Bench;

/// <summary>300 vehicles on the move, 150 buildings, 60 roads, 360 interface quads and 150 labels: about what a busy map shows.</summary>
public static class ReferenceScene
{
    private const int Columns = 15;

    public static SceneObject Build()
    {
        var root = new SceneObject("reference scene");
        var eye = new SceneObject("camera", root);
        var camera = eye.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (21, 1, 900);
        // The place has to be set before LookAt, which turns the camera from where it stands.
        eye.Position = new(0, 205, -190);
        eye.LookAt(new(0, 0, 0));
        new SceneObject("sun", root) { Forward = -Daylight.Day.Sun }.Add<Sun>();

        string[] buildings = ["bakery-2", "juicery-3", "gas-station-1", "retail-2", "bus-stop-2"], vehicles = ["van", "lorry", "tanker", "timber", "bus"];
        Put(root, "ground", Plate(400, 400, new Color(0.5f, 0.76f, 0.35f)), default);
        // The first 30 roads run along z, 6.4 apart; the other 30 cross them along x, 4 apart.
        // These lie 0.01 higher, so that crossings do not share a plane.
        for (var i = 0; i < 60; i++)
            Put(root, "road", Plate(i < 30 ? 4 : 190, i < 30 ? 120 : 4, new Color(0.45f, 0.51f, 0.6f)),
                i < 30 ? new((i - 14.5f) * 6.4f, 0.05f, 0) : new(0, 0.06f, (i - 44.5f) * 4));
        for (var i = 0; i < 150; i++) Stand(root, buildings[i % buildings.Length], new((i % Columns - 7) * 12.8f, 0.1f, (i / Columns - 4.5f) * 12), 0.45f);
        for (var i = 0; i < 300; i++)
        {
            // Thirty to a row at the same x as the 30 lengthways roads, so they stand on them; the
            // 5 added to z moves them off the rows of buildings.
            var vehicle = Stand(root, vehicles[i % vehicles.Length], new((i % 30 - 14.5f) * 6.4f, 0.1f, (i / 30 - 4.5f) * 12 + 5), 0.4f);
            vehicle.Get<ModelRenderer>()!.IsTravelling = true;
            vehicle.Add<Driving>();
        }
        BuildInterface(root);
        return root;
    }

    /// <summary>From now on nothing moves.</summary>
    public static void Halt(SceneObject root)
    {
        // Looks for the component, not the object, so the vehicles stay visible and only their
        // OnFrame stops.
        foreach (var vehicle in root.GetBelow<Driving>()) vehicle.Enabled = false;
    }

    private static void BuildInterface(SceneObject root)
    {
        var canvas = new SceneObject("canvas", root);
        canvas.Add<UiRect>();
        canvas.Add<UiCanvas>();
        // Forty to a row in nine rows: number 45 lands at 230, 46. Every third is a coin, so the
        // pictures keep changing.
        for (var i = 0; i < 360; i++) Part.Picture(canvas, i % 3 == 0 ? "thing/coin" : "plate/card").At(Alignment.UpperLeft, i % 40 * 46, i / 40 * 46, 40, 40);
        for (var i = 0; i < 150; i++) TextStyle.CardName.Write(canvas, $"Town {i}").At(Alignment.LowerLeft, i % 15 * 125, i / 15 * 30, 120, 28);
    }

    private static SceneObject Stand(SceneObject root, string model, Vector3 at, float scale)
    {
        var thing = new SceneObject(model, root) { LocalPosition = at, LocalScale = Vector3.One * scale };
        thing.Add<ModelRenderer>().Model = ModelBook.Find(model);
        return thing;
    }

    private static void Put(SceneObject root, string name, Mesh mesh, Vector3 at)
    {
        var renderer = new SceneObject(name, root) { LocalPosition = at }.Add<MeshRenderer>();
        (renderer.Mesh, renderer.CastsShadow) = (mesh, false);
    }

    /// <summary>
    /// A flat rectangle around its own origin, so Put places it by its middle. Its two triangles
    /// share the diagonal from corner 0 to corner 2.
    /// </summary>
    private static Mesh Plate(float width, float depth, Color color) => new()
    {
        Vertices = [new(-width / 2, 0, -depth / 2), new(-width / 2, 0, depth / 2), new(width / 2, 0, depth / 2), new(width / 2, 0, -depth / 2)],
        Colors = [color, color, color, color],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    private sealed class Driving : Component
    {
        /// <summary>
        /// Adds a step of at most 0.02 a frame; the sine's negative half brings the vehicle back.
        /// </summary>
        protected override void OnFrame() => Object.LocalPosition += new Vector3(0, 0, MathF.Sin((float)Clock.Now) * 0.02f);
    }
}
