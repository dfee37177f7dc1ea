using Engine.Pictures;

namespace Client.Rewards.Flights;

/// <summary>The look of the icons of a flight.</summary>
public sealed class ParticlePartData(Sprite? sprite)
{
    public Sprite? Sprite { get; set; } = sprite;
}
