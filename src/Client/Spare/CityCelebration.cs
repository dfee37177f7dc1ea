/*
 * One step of a sequence that may be skipped: it plays the level-up effect at the town's position
 * and lasts a second and a half.
 */
using Client.Sequences;
using Client.Views;
using Engine.Tweening;
using Simulation.Places;

namespace Client.Spare;

/// <summary>Stars rise over a town.</summary>
public sealed class CityCelebration : SequenceStep
{
    private const float Seconds = 1.5f;

    private readonly CityData _city;

    public CityCelebration(CityData city) => (_city, AllowSkip) = (city, true);

    public override void ExecuteActions()
    {
        LevelUpEffect.Play(_city.Position);
        // The tween moves nothing and is only a wait.
        PlayToEnd(Tweens.Sequence().AppendInterval(Seconds));
    }
}
