using Client.Sequences;
using Engine.Tweening;
using Simulation.Places;

namespace Client.Spare;

/// <summary>Collects a town's finished orders, and gives the counters time to follow.</summary>
public sealed class YieldRequestRewards : SequenceStep
{
    private const float Seconds = 1;

    private readonly CityData _city;

    public YieldRequestRewards(CityData city) => (_city, AllowSkip) = (city, true);

    public override void ExecuteActions()
    {
        _city.Sandbox.SendEvent.CollectAllRequests([_city]);
        PlayToEnd(Tweens.Sequence().AppendInterval(Seconds));
    }
}
