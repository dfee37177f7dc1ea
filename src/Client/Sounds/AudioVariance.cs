using Engine.Scenes;

namespace Client.Sounds;

/// <summary>How much a sound differs from one time to the next: from a least to a most.</summary>
[Authored]
public sealed class AudioVariance
{
    public Vector2 Volume = Vector2.One;
    public Vector2 Pitch = Vector2.One;

    public float MinVolume => Volume.X;
    public float MaxVolume => Volume.Y;
    public float MinPitch => Pitch.X;
    public float MaxPitch => Pitch.Y;

    public float GetVolume() => Dice.Shared.Range(MinVolume, MaxVolume);
    public float GetPitch() => Dice.Shared.Range(MinPitch, MaxPitch);
}
