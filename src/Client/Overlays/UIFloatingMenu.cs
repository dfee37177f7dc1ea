using Client.Widgets;
using Engine.Running;

namespace Client.Overlays;

/// <summary>Knows which keys over the map the guided start keeps away.</summary>
public sealed class UIFloatingMenu : SceneSingleton<UIFloatingMenu>
{
    public FloatingOverlayFlags IgnoreMenuFlags { get; private set; }

    [Screen(ScreenOrder.Overlays)]
    public static UIFloatingMenu Create(Spot parent) => Part.Add<UIFloatingMenu>(parent, "floating menu");

    /// <param name="flags">Kept away from now on.</param>
    /// <param name="force">All others may come again.</param>
    public void SetMenuIgnoreFlags(FloatingOverlayFlags flags, bool force) => IgnoreMenuFlags = force ? flags : IgnoreMenuFlags | flags;
}
