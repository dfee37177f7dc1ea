using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Harbour;

/// <summary>One trip of a ship, there and back.</summary>
public sealed partial class Voyage
{
    /// <summary>Metres, there and back.</summary>
    public float CompleteDistance { get; set; }

    /// <summary>Seconds in the far harbour.</summary>
    public float CompleteLoadTime { get; set; }

    public float ElapsedLoadTime { get; set; }
    public int FuelRequirement { get; set; }
    public int FuelUsed { get; set; }
    public bool IsStarted { get; set; }
    public List<RewardParameters.RewardContainer> RewardContainers { get; set; } = [];
    public bool RewardsClaimed { get; set; }

    /// <summary>Not known after loading.</summary>
    public ShipData? ShipData { get; set; }

    public TradeCity? TradeCity { get; set; }

    /// <summary>Metres.</summary>
    public float TraversedDistance { get; set; }

    public bool IsCompleted => RemainingDistance <= 0;
    public float RemainingDistance => CompleteDistance - TraversedDistance;
    public float RemainingKm => RemainingDistance / 1000;
    public float HalfDistance => CompleteDistance * 0.5f;

    /// <summary>The part that is done.</summary>
    public float RemainingRelative => TraversedDistance / CompleteDistance;

    public bool IsArrivingToForeignHarbor => RemainingDistance > HalfDistance;
    public bool IsArrivingToHomeHarbor => RemainingDistance < HalfDistance;
    public QelTimespan RemainingLoadTime => QelTimespan.FromSeconds(CompleteLoadTime - ElapsedLoadTime);
    public int RemainingFuelRequirement => FuelRequirement - FuelUsed;

    public static Voyage Create(Serialized data) => new()
    {
        CompleteDistance = data.CompleteDistance,
        CompleteLoadTime = data.CompleteLoadTime,
        ElapsedLoadTime = data.ElapsedLoadTime,
        FuelRequirement = data.FuelRequirement,
        FuelUsed = data.FuelUsed,
        IsStarted = data.IsStarted,
        RewardContainers = data.Rewards,
        RewardsClaimed = data.RewardsClaimed,
        TradeCity = Parameters.Current.TradeCities.Find(city => city.Type == data.TradeCityType),
        TraversedDistance = data.TraversedDistance,
    };

    public static Voyage Create(TradeDeal deal, ShipData ship) => throw new NotSupportedException("No ship can sail yet");

    public QelTimespan GetRemainingTime(ShipData ship) => throw new NotSupportedException("No ship can sail yet");
    public void Progress(float metres, float seconds, SandboxData sandbox) => throw new NotSupportedException("No ship can sail yet");
    public void ClaimRewards(SandboxData sandbox) => throw new NotSupportedException("No ship can sail yet");
}
