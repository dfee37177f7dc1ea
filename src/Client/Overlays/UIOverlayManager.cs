using Client.Overlays.Elements;

namespace Client.Overlays;

/// <summary>Knows the icons over everything on the map. There are none yet.</summary>
public sealed class UIOverlayManager : SceneSingleton<UIOverlayManager>
{
    /// <summary>Taps on the map select nothing.</summary>
    public bool BlockSelection { get; set; }

    public UIOverlayElementBase? AddOrGet(IOverlayData data) => null;
    public void Remove(IOverlayData data) { }
    public void DoElementActions(IOverlayData data, bool refresh, bool checkVisibility, bool updateVisibility) { }
    public void RefreshAll() { }
    public void CheckAndUpdateVisibilityAll() { }
    public void Sort() { }
    public void ClearSelection() { }
    public void Select(IOverlayData data, bool byPassTutorial = false, bool byPassBlock = false, bool updateSelection = true, bool playSound = true) { }
}
