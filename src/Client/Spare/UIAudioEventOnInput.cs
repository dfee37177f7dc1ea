/*
 * Plays one sound on press and another on release, the latter only while the pointer is over the
 * element. Enter and exit keep the flag that the release consults.
 */
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Sounds when it's pressed, and when it's let go on itself.</summary>
public sealed class UIAudioEventOnInput : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    public AudioEventUser AudioOnInputDown = new();
    public AudioEventUser AudioOnInputUp = new();

    private bool _isPointerOver;

    public void OnPointerDown(PointerEvent e) => AudioOnInputDown.Play();

    public void OnPointerUp(PointerEvent e)
    {
        // A press dragged off the element ends in silence.
        if (_isPointerOver) AudioOnInputUp.Play();
    }

    public void OnPointerEnter(PointerEvent e) => _isPointerOver = true;
    public void OnPointerExit(PointerEvent e) => _isPointerOver = false;
}
