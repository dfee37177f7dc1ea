using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Interface.Controls;

public sealed class UIButtonScaleComponent : Component
{
    private ButtonScaleSetting scaleSettings = new();

    public void Init(ButtonScaleSetting settings) => scaleSettings = settings;

    public void OnPress()
    {
        if (scaleSettings.OnPress != ScaleType.None) Apply(scaleSettings.OnPress);
    }

    public void OnRelease()
    {
        if (scaleSettings.OnRelease != ScaleType.None) Apply(scaleSettings.OnRelease);
    }

    public void SetHasEntered(bool entered)
    {
        if (scaleSettings.OnHover != ScaleType.None) Apply(entered ? scaleSettings.OnHover : ScaleType.Base);
    }

    private void Apply(ScaleType type)
    {
        var (x, y) = type switch
        {
            ScaleType.Base => scaleSettings.BaseScale,
            ScaleType.Minimum => scaleSettings.MinimumScale,
            ScaleType.Maximum => scaleSettings.MaximumScale,
            _ => Vector2.One,
        };
        Object.ScaleTo(new Vector3(x, y, 1), scaleSettings.ScaleDuration).SetEase(scaleSettings.EaseType);
    }
}
