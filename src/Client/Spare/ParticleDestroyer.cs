using Engine.Drawing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Plays the particles below it once, and takes its object away when the last one is gone.</summary>
public sealed class ParticleDestroyer : Component
{
    private List<ParticleSystem> _particles = [];

    protected override void OnEnabled()
    {
        _particles = Object.GetBelow<ParticleSystem>();
        foreach (var particles in _particles) particles.Restart();
        if (_particles.Count == 0) Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!_particles.Exists(static particles => particles.IsPlaying)) Object.Destroy();
    }
}
