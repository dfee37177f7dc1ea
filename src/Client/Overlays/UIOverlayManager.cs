using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Cameras;

namespace Client.Overlays;

/// <summary>Knows the icons over everything on the map. There are none yet.</summary>
public sealed partial class UIOverlayManager : SceneSingleton<UIOverlayManager>
{
    /// <summary>Taps on the map select nothing.</summary>
    public bool BlockSelection { get; set; }

    /// <summary>A point behind the camera comes out on the side where it lies, not mirrored.</summary>
    public static Vector2 WorldToScreenPointProjected(Camera? camera, Vector3 worldPos)
    {
        if (camera is null) return Vector2.Zero;
        var forward = camera.Object.Forward;
        var depth = Vector3.Dot(forward, worldPos - camera.Object.Position);
        return camera.WorldToScreen(depth > 0 ? worldPos : worldPos - forward * (1.01f * depth));
    }

    [Screen(ScreenOrder.Overlays)]
    public static UIOverlayManager Create(Spot parent) => Part.Add<UIOverlayManager>(parent, "overlays").Filling();

    public void Hide() { }
    public UIOverlayElementBase? AddOrGet(IOverlayData data) => Object.GetOrAdd<NoIcons>();
    public void Remove(IOverlayData data) { }
    public void DoElementActions(IOverlayData data, bool refresh, bool checkVisibility, bool updateVisibility) { }
    public void RefreshAll() { }
    public void CheckAndUpdateVisibilityAll() { }
    public void Sort() { }
    public void ClearSelection() => HideDialog();
    public void Select(IOverlayData data, bool byPassTutorial = false, bool byPassBlock = false, bool updateSelection = true, bool playSound = true) { }

    /// <summary>Shell: stands for the icons of every thing.</summary>
    private sealed class NoIcons : UIOverlayElementBase
    {
        public override void Refresh() { }
    }
}
