/*
 * Switches the emission of the particle systems below its object; IsEmitting skips an unchanged
 * value, while ForceEnabled writes it regardless.
 */
using Engine.Drawing;
using Engine.Scenes;

namespace Client.Overlays.Labels;

/// <summary>One switch for all that sparkles below it.</summary>
public sealed class ChildParticleEnabler : Component
{
    private bool _isEnabled;

    [NotAuthored]
    public bool IsEmitting
    {
        get => _isEnabled;
        set
        {
            if (value != _isEnabled) ForceEnabled(value);
        }
    }

    /// <summary>
    /// Gathered once, at first use, so systems added later are not reached.
    /// </summary>
    private List<ParticleSystem> ParticleSystems => field ??= Object.GetBelow<ParticleSystem>(evenInactive: true);

    public void ForceEnabled(bool value)
    {
        foreach (var system in ParticleSystems) _isEnabled = system.Emission = value;
    }
}
