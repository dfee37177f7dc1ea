using Client.Cameras;
using Engine.Tweening;

namespace Client.Tutorial.Modules;

public sealed class Camera : StepComponent
{
    public List<Data> Datas = [];

    public struct Data
    {
        public string? ActionID;
        public string? TargetID;

        /// <summary>A place, or the way from the target to it.</summary>
        public Vector3 TargetPosition;
        public CameraBehaviour Behaviour;

        /// <summary>A speed: at 10 a move takes a second.</summary>
        public float MovementTypeValue;

        /// <summary>The zoom, from 0 for the nearest to 10.</summary>
        public float ParamValue;
        public Ease Ease;
    }
}
