/*
 * Scales its object with a tween when the pointer presses, releases or hovers, as the settings
 * say. Each event names a scale type, and Apply turns that into a size; None means that the event
 * leaves the size alone.
 */
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Interface.Controls;

public sealed class UIButtonScaleComponent : Component
{
    /// <summary>
    /// Starts with default settings, so the handlers can run before Init.
    /// </summary>
    private ButtonScaleSetting _scaleSettings = new();

    public void Init(ButtonScaleSetting settings) => _scaleSettings = settings;

    public void OnPress()
    {
        if (_scaleSettings.OnPress != ScaleType.None) Apply(_scaleSettings.OnPress);
    }

    public void OnRelease()
    {
        if (_scaleSettings.OnRelease != ScaleType.None) Apply(_scaleSettings.OnRelease);
    }

    public void SetHasEntered(bool entered)
    {
        // Leaving goes back to Base, not to the release scale. With None, neither entering nor
        // leaving does anything.
        if (_scaleSettings.OnHover != ScaleType.None) Apply(entered ? _scaleSettings.OnHover : ScaleType.Base);
    }

    private void Apply(ScaleType type)
    {
        var (x, y) = type switch
        {
            ScaleType.Base => _scaleSettings.BaseScale,
            ScaleType.Minimum => _scaleSettings.MinimumScale,
            ScaleType.Maximum => _scaleSettings.MaximumScale,
            _ => Vector2.One,
        };
        Object.ScaleTo(new Vector3(x, y, 1), _scaleSettings.ScaleDuration).SetEase(_scaleSettings.EaseType);
    }
}
