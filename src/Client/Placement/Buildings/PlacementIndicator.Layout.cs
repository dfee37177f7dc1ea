/*
 * Builds the scene objects of the placement indicator once and hands them to the component as its
 * fields; moving, colouring and showing them happens in the other methods of the class. Three
 * branches hang from the root: the ground with disc, rim, arrows and grip, the raised preview, and
 * the range circles. Only the ground branch is stretched to a building's radius, so whatever must
 * keep its own size has to stay out of it.
 */
using Client.Country;
using Client.Views.Towns;
using Client.Widgets;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Scenes;

namespace Client.Placement.Buildings;

public sealed partial class PlacementIndicator
{
    // Metres. The disc lies over the roads, the building so high over the disc that its floor covers it even from afar.
    private const float Above = 0.04f, Lift = 0.4f;

    public static PlacementIndicator Create(SceneObject parent)
    {
        var root = new SceneObject("indicator", parent);
        root.SetActive(false);

        // a metre in radius, and scaled to the room that the building needs
        var ground = new SceneObject("ground", root) { Layer = BuildSite.Layer, LocalPosition = new(0, Above, 0) };
        // One material serves both as the disc's first look and as CircleOk, to which Refresh
        // returns after a red place.
        var green = PlacementScene.Ink("allowed", Palette.Of(Tone.Green).WithAlpha(0.75f), order: 2);
        var disc = PlacementScene.AddFlat(ground, "disc", TownSquare.Rings((0.95f, Color.White)), green);
        // The rim fades in from 0.95, where the disc ends, to full white at 1, so its outer edge
        // lies on the radius that Begin scales to.
        var rim = TownSquare.Rings((0.95f, Color.White.WithAlpha(0)), (1, Color.White));
        PlacementScene.AddFlat(ground, "rim", rim, PlacementScene.Ink("rim", Color.White, order: 2));
        for (var heading = 0; heading < 360; heading += 90) AddArrow(ground, heading);

        return root.Add(new PlacementIndicator
        {
            WidgetRenderer = disc,
            ArrowParent = ground,
            Grip = ground.Add(new BoxCollider { Center = new(0, 1.5f, 0), Size = new(1.7f, 3, 1.7f) }),
            CircleOk = green,
            CircleError = PlacementScene.Ink("refused", Palette.Of(Tone.Red).WithAlpha(0.7f), order: 2),
            ArrowAllowed = new("solid/ArrowUpBold/green"),
            ArrowNotAllowed = new("solid/ArrowUpBold/red"),
            CircleColorError = Palette.EdgeOn(Tone.Red),
            ArrowAnimationDuration = 0.6f,
            ArrowAnimationDistance = 0.1f,
            PunchScale = 0.12f,
            PunchDuration = 0.25f,
            IndicatorParent = new("preview", root) { LocalPosition = new(0, Lift, 0) },
            RangeCircles = [AddRange(root), AddRange(root)],
        });
    }

    private static void AddArrow(SceneObject ground, float heading)
    {
        // Measured in disc radii, as the ground is scaled: at a radius of 8 the arrow stands 1.25
        // * 8 = 10 metres out, beyond the rim.
        var place = Quaternion.AngleAxis(heading, Vector3.Up) * new Vector3(0, 0.1f, 1.25f);
        new SceneObject("arrow", ground) { LocalPosition = place, LocalRotation = Quaternion.Euler(90, heading, 0) }
            .Add(new WorldSprite { Size = new(0.5f, 0.5f), Material = PlacementScene.Ink("arrow", Color.White, order: 3) });
    }

    private static CircleRenderer AddRange(SceneObject root)
    {
        // Hangs from the root, as ShowRanges sets the radius in metres and the ground's scale
        // would multiply it.
        var ring = PlacementScene.AddFlat(root, "range", null, PlacementScene.Ink("range", Color.White, order: 3)).Object;
        ring.LocalPosition = new(0, 0.2f, 0);
        return ring.Add(new CircleRenderer { Size = 0.55f, DashCount = 14, RotateSpeed = 15 });
    }
}
