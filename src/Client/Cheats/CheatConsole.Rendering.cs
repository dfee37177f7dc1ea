/*
 * Switches parts of the world on and off and changes quality, camera and light, for seeing what
 * each costs or hides. Large groups are found by name and flipped through ToggleRendering, while
 * roads, facilities and towns are gathered by type in ToggleMeshes. Objects that have been hidden
 * are kept in fields, and these fields carry the state from one press to the next. The camera,
 * light and display cheats keep their own flags and rewrite the captions and sliders that
 * FillGeneral has set up.
 */
using Client.Cameras;
using Client.Country;
using Client.Diagnostics;
using Client.Performance;
using Client.Views.Buildings;
using Client.Views.Roads;
using Client.Views.Towns;
using Engine.Application;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Model;

namespace Client.Cheats;

// Cheats that change what is drawn of the world, how finely, and from where.
public sealed partial class CheatConsole
{
    private const int MostSamples = 16;
    private const string InstancingKey = "UseInstancing";

    // So much farther than usual does the extra zoom go, and do its cameras and shadows reach.
    private const float ExtraDistance = 2, ExtraSight = 760 / 600f, ExtraMainSight = 860 / 600f;

    private static readonly Vector3 MiddleOfTheCountry = new(350, 0, 420);

    public Label msaaButtonText = null!, ExtraZoomToggleText = null!, ToggleBatterySavingToggleText = null!, ToggleNightToggleText = null!;
    public Label zoomSensitivyText = null!, dayCycleText = null!;
    public Slider zoomSensitivySlider = null!, dayCycleSlider = null!;

    // Things that are switched off can't be found again, so they are remembered.
    private SceneObject? _clouds, _levelLocks, _terrain, _foliage, _cliffs;
    /// <summary>
    /// An empty list means that the kind is shown, a filled one that its members are hidden.
    /// </summary>
    private readonly List<Component> _disabledRoads = [], _disabledFacilities = [], _disabledCityBuildings = [];

    private CameraMovementsForRecording? _cameraMovements;
    /// <summary>
    /// These starting values must fit the first captions in FillGeneral and AddCamera: battery
    /// saving off, normal zoom, night on.
    /// </summary>
    private bool _batterySaving, _extraZoom, _night = true;
    private int _msaa = 1;

    public static void ToggleOverdraw()
    {
        // The search includes inactive objects, and it is the component that is switched, not its
        // object.
        if (CameraScript.Current?.Object.GetFirstBelow<OverdrawDrawer>(evenInactive: true) is { } drawer) drawer.Enabled = !drawer.Enabled;
    }

    public static void UnloadUnusedResources() => Resources.UnloadUnused();
    public static void GenerateNewCityRequests() => SayWithoutEffect("only the server makes requests");

    public static void ToggleInstancing()
    {
        // A missing setting counts as 1, so the first press on a fresh device turns instancing
        // off.
        var isOn = Settings.GetInt(InstancingKey, 1) != 1;
        Settings.Set(InstancingKey, isOn ? 1 : 0);
        LogNoTrace(isOn ? "<color=green>Instancing enabled</color>" : "<color=red>Instancing disabled</color>");
        SayWithoutEffect("this renderer always draws instances");
    }

    public static void CenterViewCamera() => CameraScript.Current?.SetPosition(MiddleOfTheCountry);
    public static void IncreaseQuality() => PerformanceAdjuster.Instance?.SimulateIncreaseQualityLevel();
    public static void DecreaseQuality() => PerformanceAdjuster.Instance?.SimulateDecreaseQualityLevel();
    public static void ResetPerformanceAdjuster() => PerformanceAdjuster.Instance?.ResetSettings();
    public static void Perf_HalfResolution() => PerformanceAdjuster.Instance?.SimulateScreenSizeReduction();
    public static void Perf_ReturnResolution() => PerformanceAdjuster.Instance?.SimulateScreenSizeReturn();

    public void ToggleCloudRendering()
    {
        // Clouds and level locks are flipped each from its own state, not from a shared one.
        ToggleRendering(ref _clouds, CountryScene.CloudsName);
        ToggleRendering(ref _levelLocks, CountryScene.MarkersName);
    }

    public void ToggleTerrainRendering() => ToggleRendering(ref _terrain, CountryScene.TerrainName);
    public void ToggleFoliageRendering() => ToggleRendering(ref _foliage, CountryScene.VegetationName);
    public void ToggleCliffRendering() => ToggleRendering(ref _cliffs, CountryScene.CliffsName);
    /// <summary>
    /// Roads and facilities lose only their renderers, whereas towns below are switched off as
    /// whole objects.
    /// </summary>
    public void ToggleRoadsRendering() => ToggleMeshes<RoadMeshGenerator>(_disabledRoads, children: true);
    public void ToggleFacilitiesRendering() => ToggleMeshes<Facility>(_disabledFacilities, children: true);
    public void ToggleCityBuildingsRendering() => ToggleMeshes<CityScript>(_disabledCityBuildings, children: false);

    public void ToggleMSAA()
    {
        // Doubles from 1 through 2, 4 and 8 to 16, and the next press starts again at 1.
        _msaa = _msaa >= MostSamples ? 1 : 2 * _msaa;
        Display.Samples = _msaa;
        msaaButtonText.Text = $"Toggle MSAA ({_msaa}x)";
    }

    public void ToggleBatterySaving()
    {
        _batterySaving = !_batterySaving;
        // An interval of 2 shows a new frame on every second refresh, so a 60 Hz screen gets at
        // most 30 frames a second.
        Display.SyncInterval = _batterySaving ? 2 : 1;
        ToggleBatterySavingToggleText.Text = _batterySaving ? "BatterySaving On" : "BatterySaving Off";
    }

    public void ExtraZoomCamera()
    {
        // Without a camera the flag isn't flipped either, so flag, caption and camera stay in
        // step.
        if (CameraScript.Current is not { } view) return;

        _extraZoom = !_extraZoom;
        // Each distance is worked out from the fixed CameraRig values and not from the present
        // ones, so repeated presses can't add up.
        view.MaxZoomInfo.Distance = CameraRig.Farthest * (_extraZoom ? ExtraDistance : 1);
        foreach (var camera in view.Cameras) camera.Far = CameraRig.Sight * (_extraZoom ? ExtraSight : 1);
        // Must follow the loop, which would otherwise overwrite the main camera's longer reach if
        // that camera is in the list. The factors are about 1.27 for the cameras in general and
        // 1.43 for the main one and the shadows.
        Sun.ShadowDistance = view.MainCamera.Far = CameraRig.Sight * (_extraZoom ? ExtraMainSight : 1);
        ExtraZoomToggleText.Text = _extraZoom ? "NormalZoom toggle" : "ExtraZoom toggle";
        // Done last, so the relative zoom is applied with the new farthest distance already in
        // place.
        view.SetZoomRelative(1);
    }

    public void ChangeZoomSensitivy()
    {
        // An unchanged value is ignored, so the caption keeps its first text until the slider
        // really moves the multiplier. The caption rounds to a whole number, though the multiplier
        // doesn't: 2.6 is shown as 3.
        if (CameraScript.Current is not { } view || view.ZoomSpeedMultiplier == zoomSensitivySlider.Value) return;

        view.ZoomSpeedMultiplier = zoomSensitivySlider.Value;
        zoomSensitivyText.Text = $"Zoom sensitivity: {view.ZoomSpeedMultiplier:F0}";
    }

    public void StartCameraAnimations()
    {
        if (SandboxData.Client is not { } world) return;

        // The tour is built on the first press and used again as long as it is alive; one that has
        // been destroyed is built anew from the current world.
        if (!_cameraMovements.IsAlive()) _cameraMovements = CameraTour.Build(world);
        _cameraMovements.StartSequence();
    }

    public void ToggleNight()
    {
        _night = !_night;
        LightController.Current?.EnableDayNightCycle = _night;
        ToggleNightToggleText.Text = _night ? "Night On" : "Night Off";
    }

    public void AdjustDayCycleTime()
    {
        if (LightController.Current is not { } light || light.PlayerLocalTime == dayCycleSlider.Value) return;

        // The light is set first and the caption then reads the time back from it, so the label
        // shows what the light has taken on, to one decimal.
        light.AdjustTimeFromCheatConsole(dayCycleSlider.Value);
        dayCycleText.Text = $"Time of Day: {light.PlayerLocalTime:F1}";
    }

    /// <summary>The second time brings back just those that the first has taken away.</summary>
    private static void ToggleMeshes<T>(List<Component> disabled, bool children) where T : Component
    {
        // Must come before the count. If three remembered roads have been destroyed since, the
        // list would still count 3 and the press would try to show them; cleared out, it counts 0
        // and the press hides the roads that stand now.
        disabled.RemoveAll(static thing => !thing.IsAlive());
        var isShown = disabled.Count > 0;
        if (!isShown) disabled.AddRange(Stage.FindAll<T>());

        foreach (var thing in disabled)
        {
            if (children) ShowMeshes(thing.Object, isShown);
            else thing.Object.SetActive(isShown);
        }
        // Emptied only after the loop has used it. The next press then searches the stage again
        // and also catches things built in the meantime.
        if (isShown) disabled.Clear();
    }

    /// <summary>Their objects stay as they are: parts of other levels and hidden marks must not come to light afterwards.</summary>
    private static void ShowMeshes(SceneObject thing, bool isShown)
    {
        // Renderers on inactive objects are included, so a part that becomes active while its kind
        // is hidden doesn't show up.
        foreach (var renderer in thing.GetBelow<Renderer>(evenInactive: true)) renderer.Enabled = isShown;
    }

    private static void ToggleRendering(ref SceneObject? thing, string name)
    {
        // Searched by name only when nothing living is remembered; the ref parameter keeps the
        // find in the caller's field. If the name isn't found, the press does nothing.
        if (!thing.IsAlive()) thing = Stage.Find(name);
        thing?.SetActive(!thing.ActiveInHierarchy);
    }
}
