using Client.Cameras;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;

namespace Client.Country;

/// <summary>The clouds over closed areas, and the shields that tell the level at which they lift.</summary>
[StepOrder(20)] // after the camera
public sealed partial class LevelMarkersContainer : SceneSingleton<LevelMarkersContainer>
{
    public UiCanvas Canvas = null!;

    /// <summary>The marks by the index of their areas.</summary>
    public List<LevelMarker> LevelMarkers = [];

    public HitReceiver Raycaster = null!;

    /// <summary>Seconds for which a newly opened area's name is shown.</summary>
    public float TextAnimDuration { get; set; } = 3;

    public static void Init()
    {
        if (Instance.IsAlive()) Instance.Setup();
    }

    public static void Show()
    {
        if (Instance.IsAlive()) Instance.Object.SetActive(true);
    }

    public static void Hide()
    {
        if (Instance.IsAlive()) Instance.Object.SetActive(false);
    }

    /// <summary>Whether taps reach the shields.</summary>
    public static void SetInteractable(bool state)
    {
        if (Instance.IsAlive()) Instance.Raycaster.Enabled = state;
    }

    /// <summary>The shields face the player, and keep their size on the screen.</summary>
    protected override void OnAfterWorld()
    {
        if (Canvas.Camera is not { } camera) return;
        foreach (var marker in LevelMarkers)
            if (marker.LevelMarkerObject.ActiveSelf) Billboard.Face(marker.LevelMarkerObject, camera);
    }

    private void Setup()
    {
        if (!Canvas.Camera.IsAlive()) Canvas.Camera = CameraScript.Current?.OverlayCamera;
        var areas = SandboxData.Client?.Areas ?? [];
        var configured = Parameters.Current.Areas;
        for (var i = 0; i < Math.Min(LevelMarkers.Count, Math.Max(areas.Count, configured.Count)); i++)
        {
            if (i < areas.Count) LevelMarkers[i].SetupData(areas[i]);
            else LevelMarkers[i].SetupData(configured[i]);
        }
    }
}
