using Engine.Drawing;
using Engine.Pictures;

namespace QELLib.Helpers;

public static class ParticleSystemExtensions
{
    /// <param name="pSys">The system; particles that are in the air already fly on.</param>
    /// <param name="enabled">Whether it throws more.</param>
    /// <param name="rate">In a second.</param>
    public static void SetEmission(this ParticleSystem pSys, bool enabled, float rate) => (pSys.Rate, pSys.Emission) = (rate, enabled);

    public static void SetEmission(this ParticleSystem pSys, bool enabled) => pSys.Emission = enabled;
    public static void SetEmissionEnabled(this ParticleSystem pSys, bool enabled) => pSys.Emission = enabled;
    public static float GetEmissionRate(this ParticleSystem pSys) => pSys.Rate;

    /// <summary>How fast its time passes; 1 is usual.</summary>
    public static void SetSpeed(this ParticleSystem pSys, float speed) => pSys.TimeScale = speed;

    /// <summary>Throws some pictures at once; without a picture, none.</summary>
    public static void EmitSprites(this ParticleSystem pSys, Sprite? sprite, int count)
    {
        if (sprite is not null) pSys.Emit(count, sprite);
    }
}
