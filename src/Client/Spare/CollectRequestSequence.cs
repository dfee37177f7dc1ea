/*
 * Runs four steps in a fixed order: control is taken from the player, the camera flies, the
 * rewards are handed out, and control returns.
 */
using Client.Sequences;
using Client.Sequences.Steps;
using Simulation.Places;

namespace Client.Spare;

/// <summary>Flies to a town and collects what its finished orders pay.</summary>
public sealed class CollectRequestSequence : BaseGameplaySequence
{
    private const float HalfWayOut = 0.5f;

    /// <summary>
    /// The last step needs the blocker of the first, to give back what that one took.
    /// </summary>
    public CollectRequestSequence(CityData data, CameraAnimation.AnimationParams animParams, UIInputBlocker inputBlocker) => Steps =
    [
        new PlayerControlBlock(inputBlocker),
        new CameraAnimation(animParams with { ToPosition = data.Position, ToZoom = HalfWayOut }),
        new YieldRequestRewards(data),
        new PlayerControlReturn(inputBlocker),
    ];
}
