using Engine.Interface;
using Engine.Scenes;
using Engine.Time;

namespace Client.Overlays.Elements;

/// <summary>Lets a part of an overlay fade and come back.</summary>
internal struct Fader
{
    /// <summary>For what can't be clicked just now, though it can be read.</summary>
    public const float Resting = 0.45f;

    private const float Seconds = 0.15f;

    private UiGroup? _group;

    /// <summary>To be called in each frame.</summary>
    public void Approach(float alpha, SceneObject part)
    {
        if ((_group?.Alpha ?? 1) == alpha) return;

        _group ??= part.GetOrAdd<UiGroup>();
        var step = Clock.UnscaledDelta / Seconds;
        _group.Alpha += Math.Clamp(alpha - _group.Alpha, -step, step);
    }
}
