/*
 * Raises its object by ten units in one second, counted from its height at the call, and signals
 * when the bouncing movement ends.
 */
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Spare;

/// <summary>Lets a building rise out of the ground.</summary>
public sealed class BuildingAnimationScript : Component
{
    private const float Way = 10, Seconds = 1;

    public Signal OnBuildAnimationComplete = new();

    public void BuildAnimation() =>
        Object.LocalMoveYTo(Object.LocalPosition.Y + Way, Seconds).SetEase(Ease.OutBounce).OnComplete(OnBuildAnimationComplete.Raise);
}
