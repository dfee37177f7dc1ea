using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Places;

namespace Client.Spare;

/// <summary>Lets the particle system on its object throw pictures over a screen.</summary>
public sealed class UITextureParticleEmitter : Component
{
    private ParticleSystem Particles => field ??= Get<ParticleSystem>()!;

    /// <summary>So many a second, from the next <see cref="StopAndPlay"/> on.</summary>
    public void SetEmission(float count)
    {
        (Particles.Rate, Particles.Emission) = (count, true);
        Stop();
    }

    public void SetEmission(Sprite texture, float count)
    {
        Particles.Sprite = texture;
        SetEmission(count);
    }

    public void Stop() => Particles.Stop();

    public void StopAndPlay()
    {
        Stop();
        Particles.Play();
    }

    /// <summary>Pictures of its cargo.</summary>
    public void EmitParticles(TransportableRequest request, int count) =>
        EmitParticles(ObjectParams.Current.GetTransportableSprite(request.TransportableInfo.Type), count);

    public void EmitParticles(Sprite? sprite, int count)
    {
        if (sprite is not null) Particles.Emit(count, Particles.Sprite = sprite);
    }
}
