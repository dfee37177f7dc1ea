/*
 * Builds a small scene of its own for one film and keeps it turning. Create sets the vehicle's
 * model on the turntable, and Furnish hangs camera, rays and plate under _surroundings, whose
 * scale follows the vehicle's size in OnFrame. FilmScreen shows the camera's picture and destroys
 * the set's object at the end; turntable and surroundings hang under that one root.
 */
using Client.Widgets;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Time;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Services.Ads;

/// <summary>Where a film is shot, high above the sea, which must not cover the rays: a vehicle on a turntable, and a camera.</summary>
public sealed class FilmSet : Component
{
    /// <summary>
    /// A full turn takes 10 seconds, so a film of 5 shows half of one, while the rays turn by 20
    /// degrees.
    /// </summary>
    private const float DegreesPerSecond = 36, RayDegreesPerSecond = 4, FirstAngle = 215;

    // All in lengths of the vehicle.
    private const float Distance = 4.6f, PlateSize = 1.25f, RaysSize = 8, RaysBehind = 2;

    private static readonly Vector3 Place = new(-1000, 500, -1000);

    /// <summary>Shadows fall on it.</summary>
    private static readonly Material Ground = new("turntable") { Surface = Surface.Layer, Order = -1 };

    public Camera Camera = null!;

    private SceneObject _turntable = null!, _rays = null!, _surroundings = null!;
    private ModelRenderer? _body;

    public static FilmSet Create(Parameters.VehicleInfo vehicle)
    {
        var root = new SceneObject("film set") { Position = Place };
        var set = new FilmSet { _turntable = new("turntable", root), _surroundings = new("surroundings", root) };
        // Without a template the turntable stays empty, _body stays null and the surroundings keep
        // their scale.
        if (vehicle.GetObjectInfo("").LevelInfos[0].Template?.Load()?.Copy(set._turntable) is { } model)
        {
            model.LocalPosition = Vector3.Zero;
            set._body = model.Get<ModelRenderer>();
        }
        set._turntable.LocalRotation = Quaternion.Euler(0, FirstAngle, 0);
        // Comes before Add, so that OnFrame finds the rays in place.
        set.Furnish();
        return root.Add(set);
    }

    protected override void OnFrame()
    {
        _turntable.LocalRotation *= Quaternion.Euler(0, DegreesPerSecond * Clock.UnscaledDelta, 0);
        _rays.LocalRotation *= Quaternion.Euler(0, 0, RayDegreesPerSecond * Clock.UnscaledDelta);
        // Every vehicle fills the picture alike. Its size is known only when its mesh has been made.
        if (_body?.Model?.Bounds is { Size.Length: > 0 and var length }) _surroundings.LocalScale = Vector3.One * length * _body.Object.Scale.X;
    }

    private void Furnish()
    {
        var lens = new SceneObject("lens", _surroundings) { LocalRotation = Quaternion.Euler(17, 0, 0) };
        // The lens is tilted by 17 degrees and stands back along its own view. Bounds with a
        // diagonal of 5, at a model scale of 1, scale the surroundings by 5 and put it 23 units
        // off.
        lens.LocalPosition = Vector3.Up * 0.06f - lens.Forward * Distance;
        Camera = lens.Add(new Camera { FieldOfView = 18, Near = 1, Far = 200, Order = int.MaxValue, Background = Palette.Of(Tone.Blue) });

        // As a child of the lens the rays stay centred in the picture and face it, 2 lengths
        // behind the vehicle.
        _rays = new SceneObject("rays", lens) { LocalPosition = Vector3.Forward * (Distance + RaysBehind) };
        _rays.Add(new WorldSprite { Sprite = new("rays"), Color = Color.White.WithAlpha(0.3f), Size = Vector2.One * RaysSize });

        // Turned by 90 degrees, the upright sprite lies flat under the vehicle.
        var plate = new SceneObject("plate", _surroundings) { LocalRotation = Quaternion.Euler(90, 0, 0) };
        plate.Add(new WorldSprite { Sprite = new("round/over"), Size = Vector2.One * PlateSize, Material = Ground });
    }
}
