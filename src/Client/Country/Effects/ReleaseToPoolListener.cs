using Engine.Drawing;
using Engine.Scenes;

namespace Client.Country.Effects;

/// <summary>Gives an effect back to its pool when its particles have ended.</summary>
public sealed class ReleaseToPoolListener : Component
{
    private ParticleSystem? _particles;

    /// <summary>Set by whoever took the effect from the pool.</summary>
    [NotAuthored] public SceneObject? Reference { get; set; }

    protected override void OnCreated()
    {
        _particles = Get<ParticleSystem>();
        _particles?.Stopped += Release;
    }

    protected override void OnDestroyed() => _particles?.Stopped -= Release;

    private void Release(ParticleSystem particles)
    {
        if (Reference is not { } effect) return;
        Reference = null;
        FPool.ReleaseObject(effect);
    }
}
