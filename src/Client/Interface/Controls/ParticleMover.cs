using Engine.Drawing;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Is moved by an animated value, and lets the particles below it trail.</summary>
public abstract class ParticleMover : Component
{
    private bool? _isEmitting;

    /// <summary>The first value that is written always counts.</summary>
    [NotAuthored]
    public bool IsEmitting
    {
        get => _isEmitting ?? false;
        set
        {
            if (_isEmitting != value) ForceEnabled(value);
        }
    }

    public void ForceEnabled(bool value)
    {
        _isEmitting = value;
        foreach (var particles in Object.GetBelow<ParticleSystem>(evenInactive: true)) particles.Emission = value;
    }
}
