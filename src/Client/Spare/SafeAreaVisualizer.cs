/*
 * Drives four markers, one for each way the screen can be held, from the orientation that the
 * caller passes in; it doesn't read the screen itself.
 */
using Client.Interface.Controls.Fitting;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Shows a developer which way round the screen is taken to be.</summary>
public sealed class SafeAreaVisualizer : Component
{
    public SceneObject DEBUG_Nudge_LandscapeLeft = null!, DEBUG_Nudge_LandscapeRight = null!;
    public SceneObject DEBUG_Nudge_Portrait = null!, DEBUG_Nudge_PortraitUpsideDown = null!;

    /// <summary>
    /// At most one marker is left active. None is when isOn is false or the orientation is not one
    /// of these four.
    /// </summary>
    public void UpdateDebugNudges(ScreenOrientation orientation, bool isOn)
    {
        DEBUG_Nudge_LandscapeLeft.SetActive(isOn && orientation == ScreenOrientation.LandscapeLeft);
        DEBUG_Nudge_LandscapeRight.SetActive(isOn && orientation == ScreenOrientation.LandscapeRight);
        DEBUG_Nudge_Portrait.SetActive(isOn && orientation == ScreenOrientation.Portrait);
        DEBUG_Nudge_PortraitUpsideDown.SetActive(isOn && orientation == ScreenOrientation.PortraitUpsideDown);
    }
}
