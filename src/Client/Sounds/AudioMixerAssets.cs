using Engine.Sound;

namespace Client.Sounds;

public sealed class AudioMixerAssets
{
    public MixerGroup Default = MixerGroup.Default;

    /// <summary>Heard from nearby.</summary>
    public MixerGroup Low = MixerGroup.Low;

    /// <summary>Heard from high above.</summary>
    public MixerGroup High = MixerGroup.High;
    public MixerGroup UI = MixerGroup.UI;
}
