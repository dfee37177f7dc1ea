using Engine.Scenes;

namespace Player.Piloting;

/// <summary>Comes before everything else in each step and in each frame, so that the other end can keep up.</summary>
[StepOrder(int.MinValue)]
internal sealed class Lockstep(Action beforeStep, Action beforeFrame) : Component
{
    protected override void OnFixedStep() => beforeStep();
    protected override void OnFrame() => beforeFrame();
}
