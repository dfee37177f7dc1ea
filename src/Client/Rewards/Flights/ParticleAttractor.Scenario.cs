/*
 * Turns the list of scenario steps into tweens for one flying icon. GenerateSequences walks
 * ScenarioList in order and appends each step to Sequence_2, whose end means the icon has landed.
 * Only a burst also fills Sequence_1, which scales the icon alongside. CreateTween picks the tween
 * for the simple steps and gives null for one that can't be carried out.
 */
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;

namespace Client.Rewards.Flights;

// The steps of a scenario, for one icon.
public sealed partial class ParticleAttractor
{
    /// <summary>
    /// Upper bound for how far a burst throws the icon, in the units of its position.
    /// </summary>
    private const int BurstReach = 50;

    /// <summary>The swelling of the icon that is being set up, beside its other steps. Only a burst has one.</summary>
    private Sequence? Sequence_1 { get; set; }

    /// <summary>All its other steps; at the end of these it has landed.</summary>
    private Sequence Sequence_2 { get; set; } = null!;

    private static Tween Transform_DoScale(SceneObject icon, Ease ease, Vector3 toScale, float duration) => icon.ScaleTo(toScale, duration).SetEase(ease);

    /// <summary>
    /// The target's place is worked out when the tween is made, not when it starts, so it is the
    /// place at set-up that counts.
    /// </summary>
    private static Tween Transform_DoMove_SetTarget(SceneObject icon, Ease ease, SceneObject toTransform, float duration) =>
        icon.MoveTo(PlaceOf(toTransform), duration).SetEase(ease);

    private static Tween Transform_DoRotate(SceneObject icon, Ease ease, Vector3 toRotate, float duration) => icon.RotateTo(toRotate, duration).SetEase(ease);

    /// <summary>
    /// The icon must carry an Image; without one this throws.
    /// </summary>
    private static Tween SpriteRenderer_DoFade(SceneObject icon, Ease ease, float toFade, float duration) =>
        icon.Get<Image>()!.FadeTo(toFade, duration).SetEase(ease);

    private static float Sequence_DoDelayInRange(Vector2 range) => Dice.Shared.Range(range.X, range.Y);

    private static float GenerateInRange(float value, float byRange) => MathF.Abs(byRange) >= 1 ? Dice.Shared.Range(value, 2 * value) : value;

    /// <summary>The icon swells and shrinks beside its other steps, and is thrown a little aside.</summary>
    private void Effect_DoBoom(SceneObject icon, ScenarioAction step)
    {
        var (ease, scale, seconds) = (step.TweenEase, step.VectorParam_1, step.DurationFloatParam);
        Sequence_1 ??= Tweens.Sequence();
        // For a step of 1 second the icon swells for 0.2 and shrinks to 0.3 of that scale for 0.8.
        // The throw below lasts 0.7, so after a burst that comes first, the next step begins while
        // the icon is still shrinking.
        Sequence_1.Append(Transform_DoScale(icon, ease, scale, 0.2f * seconds)).Append(Transform_DoScale(icon, ease, scale * 0.3f, 0.8f * seconds));
        var (sin, cos) = MathF.SinCos(Dice.Shared.Range(0, MathF.Tau));
        // Two rolls multiplied: 0.25 under the root and 40 for the reach give 0.5 * 40 = 20. The
        // direction is any angle of the full circle.
        var distance = MathF.Sqrt(Dice.Shared.Range(0f, 1f)) * Dice.Shared.Range(0, BurstReach);
        // Counted from where the icon is at set-up, not from where earlier steps will have taken
        // it.
        Sequence_2.Append(icon.MoveTo(icon.Position + new Vector3(cos, sin, 0) * distance, 0.7f * seconds).SetEase(ease));
    }

    /// <returns>The one at whose end the icon has landed.</returns>
    private Sequence GenerateSequences(SceneObject icon)
    {
        (Sequence_1, Sequence_2) = (null, Tweens.Sequence());
        foreach (var step in ScenarioList)
        {
            if (step.ActionID == ParticleScenarioType.DoBoom) Effect_DoBoom(icon, step);
            else if (step.ActionID == ParticleScenarioType.DoDelayInRange) Sequence_2.AppendInterval(Sequence_DoDelayInRange(step.RangeFloatParam));
            else if (step.ActionID == ParticleScenarioType.DoScaleUpDown) Transform_DoScale_UpDown(icon, step);
            else if (CreateTween(icon, step) is { } tween) Sequence_2.Append(tween);
        }
        return Sequence_2;
    }

    /// <summary>
    /// Null stands for an unknown action, a target that is gone, a path without points or a move
    /// without a destination.
    /// </summary>
    private Tween? CreateTween(SceneObject icon, ScenarioAction step) => step.ActionID switch
    {
        ParticleScenarioType.DoScale => Transform_DoScale(icon, step.TweenEase, step.VectorParam_1, SecondsOf(step)),
        ParticleScenarioType.DoMove => Transform_DoMove(icon, step.TweenEase, SecondsOf(step)),
        ParticleScenarioType.DoMoveSetTarget when step.TransformParam.IsAlive() =>
            Transform_DoMove_SetTarget(icon, step.TweenEase, step.TransformParam, SecondsOf(step)),
        ParticleScenarioType.DoRotate => Transform_DoRotate(icon, step.TweenEase, step.VectorParam_1, SecondsOf(step)),
        ParticleScenarioType.DoFade => SpriteRenderer_DoFade(icon, step.TweenEase, step.FloatParam, SecondsOf(step)),
        ParticleScenarioType.DoDrawMove when Points.Count > 0 => Transform_DODrawMove(icon, step.TweenEase, step.DurationFloatParam),
        _ => null,
    };

    private float SecondsOf(ScenarioAction step) => GenerateInRange(step.DurationFloatParam, DurationRandomRange);

    /// <summary>
    /// Both halves go into Sequence_2, so unlike a burst they delay the landing. Each takes the
    /// step's full duration: with no random range, 0.5 seconds makes 1 second in all.
    /// </summary>
    private void Transform_DoScale_UpDown(SceneObject icon, ScenarioAction step) => Sequence_2
        .Append(Transform_DoScale(icon, step.TweenEase, step.VectorParam_1, SecondsOf(step)))
        .Append(Transform_DoScale(icon, step.TweenEase, step.VectorParam_2, SecondsOf(step)));

    private Tween? Transform_DoMove(SceneObject icon, Ease ease, float duration)
    {
        // A living transform takes precedence over the fixed position.
        if (DestinationTransform.IsAlive()) return Transform_DoMove_SetTarget(icon, ease, DestinationTransform, duration);
        // A position at the origin, closer than 0.00001, counts as not set, so no icon can be sent
        // exactly there.
        return DestinationPosition.LengthSquared < 1e-10f ? null : icon.MoveTo(DestinationPosition, duration).SetEase(ease);
    }

    /// <summary>
    /// The points are copied, so later changes to Points don't bend a path already under way.
    /// </summary>
    private Tween Transform_DODrawMove(SceneObject icon, Ease ease, float duration) => icon.MoveAlong([.. Points], duration).SetEase(ease);
}
