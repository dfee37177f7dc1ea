using Engine.Scenes;
using Engine.Tweening;
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A step on the way of the reward signs that fly to their counter.</summary>
[Authored]
public class ScenarioAction
{
    public ParticleScenarioType ActionID;
    public Ease TweenEase;
    public Vector3 VectorParam_1;
    public Vector3 VectorParam_2;
    [JsonIgnore, Optional] public SceneObject? TransformParam;
    public float FloatParam;
    public bool BoolParam;

    /// <summary>Seconds.</summary>
    public float DurationFloatParam;

    /// <summary>Shortest and longest delay in seconds.</summary>
    public Vector2 RangeFloatParam;
}
