/*
 * Stops input with a touchable that fills its parent and a flag that keeps the camera from being
 * dragged. BlockInput and AllowInput set both together and keep no count, so one AllowInput undoes
 * several blocks.
 */
using Client.Cameras;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Sequences;

/// <summary>Keeps the player's hands off screens and map.</summary>
public sealed class UIInputBlocker : Component
{
    public SceneObject InputBlocker = null!;

    public static UIInputBlocker Create(Spot parent) =>
        parent.Object.Add(new UIInputBlocker { InputBlocker = Part.Add<Touchable>(parent, "blocker").Filling().Hidden().Object });

    /// <summary>
    /// True forbids dragging. Without a current camera nothing happens.
    /// </summary>
    public static void ToggleCameraDragging(bool disableDragging) => CameraScript.Current?.DisableDragging = disableDragging;

    public void BlockInput()
    {
        InputBlocker.SetActive(true);
        ToggleCameraDragging(true);
    }

    public void AllowInput()
    {
        InputBlocker.SetActive(false);
        ToggleCameraDragging(false);
    }
}
