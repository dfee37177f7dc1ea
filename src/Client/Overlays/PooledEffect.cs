using Client.Widgets;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Overlays;

/// <summary>An effect that a part of an overlay borrows for as long as something is so.</summary>
public sealed class PooledEffect
{
    private SceneObject? _effect;

    /// <summary>Behind all else that its parent holds.</summary>
    public void Show(bool isOn, SceneObject template, SceneObject parent)
    {
        if (isOn == _effect.IsAlive()) return;
        if (!isOn)
        {
            FPool.ReleaseObject(_effect);
            _effect = null;
            return;
        }

        _effect = FPool.GetObject(template, trackObject: true);
        _effect?.PlaceBelow(parent);
        _effect?.SiblingIndex = 0;
    }

    public void ShowWarning(bool isOn, Sprite? sign, SceneObject parent)
    {
        Show(isOn, UIOverlayManager.WarningEffectTemplate, parent);
        _effect?.Get<Marker>()!.Sign.Sprite = sign;
    }
}
