/*
 * Ties three effects to template keys: a builder marked with the key makes the object, and the
 * property with the same key hands out what Templates.Load finds under it. A key must therefore
 * stay the same on both sides. Apart from these, GetEffectSprite turns the problem of a factory or
 * warehouse into one of four shared signs, or into none.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Places;

namespace Client.Overlays;

// Pictures and effects that overlays show while their thing works, is done or lacks something.
public sealed partial class UIOverlayManager
{
    private const string ActiveEffect = "overlay/effect/active", CompletedEffect = "overlay/effect/completed", WarningEffect = "overlay/effect/warning";

    public static readonly Sprite OkaySprite = new("sign/CheckBold"), NoRoadSprite = new("sign/RoadVariant");
    public static readonly Sprite PickUpSprite = new("sign/TrayArrowUp"), DropOffSprite = new("sign/TrayArrowDown");

    public static SceneObject ActiveEffectTemplate => Templates.Load(ActiveEffect)!;
    public static SceneObject CompletedEffectTemplate => Templates.Load(CompletedEffect)!;
    public static SceneObject WarningEffectTemplate => Templates.Load(WarningEffect)!;

    /// <summary>
    /// The cast goes by number, so both enums must give the same problem the same value, or a
    /// warehouse shows the wrong sign.
    /// </summary>
    public static Sprite? GetEffectSprite(WarehouseProblem problem, bool noRoad) => GetEffectSprite((FactoryProblem)problem, noRoad);

    /// <summary>
    /// Only MissingRoad looks at noRoad, and gives the check mark once the road is there.
    /// </summary>
    public static Sprite? GetEffectSprite(FactoryProblem problem, bool noRoad) => problem switch
    {
        FactoryProblem.MissingRoad => noRoad ? NoRoadSprite : OkaySprite,
        FactoryProblem.DropOff => DropOffSprite,
        FactoryProblem.PickUp => PickUpSprite,
        _ => null,
    };

    [Template(ActiveEffect)]
    private static SceneObject BuildSparks()
    {
        var effect = Part.Root("at work").Centered(0, 0);
        // The box turns, and carries both stars round its centre.
        var circle = Part.Box(effect, "sparks").Centered(Bubble.Size, Bubble.Size).Turning(90);
        foreach (var side in (Alignment[])[Alignment.MiddleLeft, Alignment.MiddleRight])
            Part.Sign(circle, "StarFourPoints", Tone.Blue).At(side, 0, 0, 15, 15);
        return effect.Object;
    }

    [Template(CompletedEffect)]
    private static SceneObject BuildRays()
    {
        var effect = Part.Root("done").Centered(0, 0);
        Part.Picture(effect, "rays").Centered(130, 130).Tinted(Palette.Sunshine).Turning(20);
        return effect.Object;
    }

    [Template(WarningEffect)]
    private static SceneObject BuildWarning()
    {
        var holder = Part.Root("warning").Centered(0, 0);
        var marker = Marker.Create(holder, Tone.Red, "RoadVariant");
        // The root gets a Marker of its own with the same knob and sign, so whoever holds only the
        // root can reach them.
        return holder.Object.Add(new Marker { Knob = marker.Knob, Sign = marker.Sign }).Object;
    }
}
