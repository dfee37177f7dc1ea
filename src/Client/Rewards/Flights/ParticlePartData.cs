using Engine.Pictures;

namespace Client.Rewards.Flights;

/// <summary>What the icons of a flight look like.</summary>
public sealed class ParticlePartData(Sprite? sprite)
{
    public Sprite? Sprite { get; set; } = sprite;
}
