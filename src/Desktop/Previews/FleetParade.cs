/*
 * Sets up a scene of its own with sun, camera and two slabs of ground, then fills it with copies
 * of the templates named in the books. Show does all of it for one light, and the two previews
 * differ in nothing else. Park places each vehicle or ship, and the loads are hung into the
 * vehicles after that.
 */
using Art.Modelling;
using Art.Models;
using Art.Models.Fleet;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Scenes;

namespace Desktop.Previews;

/// <summary>The whole fleet on a car park, built from the game's own templates: each with another load, ships in front.</summary>
internal static class FleetParade
{
    private const int Columns = 10;
    private const float Across = 6.4f, Along = 7.6f; // metres for each

    [Preview("fleet")] public static void ByDay() => Show(Daylight.Day);
    [Preview("fleet-night")] public static void ByNight() => Show(Daylight.Night);

    private static void Show(Daylight light)
    {
        var root = new SceneObject("parade");
        light.Show();
        // Daylight gives the way towards the sun, while the light's own forward runs the other
        // way.
        new SceneObject("sun", root) { Forward = -light.Sun }.Add<Sun>();
        var camera = new SceneObject("camera", root) { LocalPosition = new(0, 104, -118) }.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (20.6f, 1, 400);
        camera.Object.LookAt(new(0, 0, -7));
        Lay(root, new(0, -0.55f, 15), 70, 40, Paint.Asphalt);
        Lay(root, new(0, -1.2f, -27), 120, 44, Paint.Shallow);

        string[] vehicles = [.. FleetBook.Names], ships = [.. ShipBook.Names], goods = [.. GoodsBook.All.Keys];
        for (int i = 0; i < vehicles.Length; i++)
        {
            // Rows of ten, centred on x = 0: the first vehicle stands at x = -28.8, z = 30, the
            // eleventh at the same x and z = 22.4. The whole division comes before the
            // multiplication, which keeps a row straight.
            var at = new Engine.Values.Vector3((i % Columns - (Columns - 1) / 2f) * Across, 0, 30 - i / Columns * Along);
            var vehicle = Park(root, $"{vehicles[i]}-{i % 5 + 1}", at, 118);
            // A vehicle without a CargoContainer stays empty. As 5 and 57 share no divisor, the
            // first 57 vehicles take different goods; the list must hold at least 57.
            if (vehicle.Find("CargoContainer") is { } place) Templates.Load("model/loads-" + vehicles[i])!.Find("Cargo " + goods[i * 5 % 57])!.Copy(place);
        }
        // Five ships to a row, at x from -30 to 30, with the variants 1 to 4 in turn.
        for (int i = 0; i < ships.Length; i++) Park(root, $"{ships[i]}-{i % 4 + 1}", new((i % 5 - 2) * 15, -0.6f, -15 - i / 5 * 15.5f), 112);
    }

    private static SceneObject Park(SceneObject root, string name, Engine.Values.Vector3 at, float heading)
    {
        var thing = Templates.Load("model/" + name)!.Copy(root);
        (thing.LocalPosition, thing.LocalRotation) = (at, Engine.Values.Quaternion.Euler(0, heading, 0));
        return thing;
    }

    private static void Lay(SceneObject root, Engine.Values.Vector3 at, float wide, float deep, uint colour)
    {
        var ground = new Shape().Box(0, 0, 0, deep, 0.55f, wide, colour, 0).ToWorld().ToMesh("ground");
        new SceneObject("ground", root) { LocalPosition = at }.Add<MeshRenderer>().Mesh = ground;
    }
}
