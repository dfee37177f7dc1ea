/*
 * Builds the canvas that lies in the world, its layers, the floating keys and the manager that
 * holds them all. Create makes the layers first, since the keys and the reward handler go into two
 * of them, and puts the manager on a box among the screens. CreateZoomInfo works out beforehand
 * how overlays scale with the zoom, so that each frame only has to read a curve.
 */
using Client.Cameras;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Overlays.Rewards;
using Client.Widgets;
using Engine.Cameras;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace Client.Overlays;

public sealed partial class UIOverlayManager
{
    /// <summary>Icons keep their size on the screen up to half the zoom, and shrink to this from there.</summary>
    private const float FarthestSize = 0.7f;

    /// <summary>
    /// Built at the first use and kept, so AddFloatingKeys must have run before, or the array would
    /// hold nulls for good.
    /// </summary>
    private UIOverlayGenericBooster[] Boosters => field ??= [ResourceBooster, Booster, AllBooster];
    private IFloatingKey[] FloatingKeys => field ??= [.. Boosters, IAPElement, AdElement];

    [Screen(ScreenOrder.Overlays)]
    public static UIOverlayManager Create(Spot parent)
    {
        var world = new SceneObject("overlays over the map") { Layer = Layers.Ui };
        world.Add<UiRect>().Centered(0, 0);
        // The initializer runs from top to bottom, and a later layer covers an earlier one, so the
        // order of these lines decides what lies on top.
        var manager = new UIOverlayManager
        {
            Raycasters = [world.Add<HitReceiver>()],
            Canvas = world.Add(new UiCanvas { IsWorld = true, Order = Canvases.OrderOf(ScreenOrder.Overlays) }),
            DefaultZoomInfo = CreateZoomInfo(),
            OverlayParent = AddLayer("others"),
            FirstParent = AddLayer("places"),
            SecondParent = AddLayer("traffic"),
            DefaultParent = new()
            {
                Noninteractable = AddLayer("plates"),
                Interactable = AddLayer("cargo"),
                Text = AddLayer("texts"),
                TextTop = AddLayer("counts"),
                InteractableTop = AddLayer("action keys"),
                InteractableTop2 = AddLayer("floating keys"),
                Particles = AddLayer("rewards"),
            },
        };
        manager.AddFloatingKeys(manager.DefaultParent.InteractableTop2);
        manager.OverlayRequestRewardHandler = manager.DefaultParent.Particles.Add<OverlayRequestRewardHandler>();
        FieldNames.Give(world);
        return Part.Box(parent, "overlays").Object.Add(manager);

        SceneObject AddLayer(string name) => Part.Box(world, name).Centered(0, 0).Object;
    }

    /// <summary>The canvas counts in metres, so whatever is to keep its size on the screen grows with the camera's distance.</summary>
    private static UIOverlaySubElementBase.ZoomingInfo CreateZoomInfo()
    {
        const int steps = 20;
        var info = new UIOverlaySubElementBase.ZoomingInfo { ScaleFactorClose = GetScale(0), ScaleFactorFar = GetScale(1), ScaleCurve = new() };
        // Each key leaves with the slope of the piece after it and arrives with that of the piece
        // before, which makes the curve straight between keys. At both ends the slope asks for a
        // zoom just outside the range, -0.05 and 1.05.
        for (var step = 0; step <= steps; step++)
            info.ScaleCurve.Keys.Add(new((float)step / steps, GetBlend(step), GetSlope(step - 1), GetSlope(step)));
        return info;

        // Up to zoom 0.5 the factor is 1, at 0.75 it's 0.85 and at 1 it's 0.7.
        static float GetScale(float zoom) => CameraRig.GetMetresPerUnit(zoom) * float.Lerp(1, FarthestSize, MathF.Max(0, 2 * zoom - 1));
        // Runs from 0 at the closest zoom to 1 at the farthest, so the scales at these two must
        // differ.
        static float GetBlend(int step) => (GetScale((float)step / steps) - GetScale(0)) / (GetScale(1) - GetScale(0));
        // The rise over one step, times the steps, is the rise per unit of zoom.
        static float GetSlope(int step) => (GetBlend(step + 1) - GetBlend(step)) * steps;
    }

    private void AddFloatingKeys(Spot layer)
    {
        IAPElement = UIIAPElementOverlay.Create(layer).Named(nameof(IAPElement));
        AdElement = UIAdElementOverlay.Create(layer).Named(nameof(AdElement));
        ResourceBooster = UIOverlayGenericBooster.Create(layer, FloatingOverlayFlags.ResourceBooster, optionCount: 3);
        Booster = UIOverlayGenericBooster.Create(layer, FloatingOverlayFlags.Booster, optionCount: 3);
        AllBooster = UIOverlayGenericBooster.Create(layer, FloatingOverlayFlags.AllBooster, optionCount: 1);
    }
}
