using Client.Interface.Tooltips;
using Client.Tutorial.Pointers;

namespace Client.Tutorial.Modules;

/// <summary>Where a step draws the player's eye.</summary>
public sealed class Indicator : StepComponent
{
    public List<IndicatorData> Datas = [];

    public struct IndicatorData
    {
        public string? ActionID;
        public string? TargetID;

        /// <summary>Seconds until it shows; for a drag, how long that takes.</summary>
        public float Delay;

        /// <summary>From the target; for a drag, its way.</summary>
        public Vector2 Offset;
        public UIPivot Anchor;
        public TutorialPointerType Type;
    }
}
