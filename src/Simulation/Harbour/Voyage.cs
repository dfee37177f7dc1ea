/*
 * Tracks one trip by the metres sailed and the seconds spent loading, and derives from them how
 * much is left and which way the ship is heading. It is created from a trade deal, or from saved
 * data. The ship marks it as started and then calls Progress with each step until IsCompleted
 * turns true. ClaimRewards pays out afterwards and remembers that it did.
 */
using Engine.Pictures;
using Simulation.Alliances;
using Simulation.Catalog;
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
    /// <summary>
    /// Saved with the voyage, so that loading it again doesn't allow a second payout.
    /// </summary>
    public bool RewardsClaimed { get; set; }

    /// <summary>Not known after loading.</summary>
    public ShipData? ShipData { get; set; }

    public TradeCity? TradeCity { get; set; }

    /// <summary>Metres.</summary>
    public float TraversedDistance { get; set; }

    /// <summary>
    /// Follows from the distance alone; the last step may overshoot, so what remains can be below
    /// zero.
    /// </summary>
    public bool IsCompleted => RemainingDistance <= 0;
    public float RemainingDistance => CompleteDistance - TraversedDistance;
    public float RemainingKm => RemainingDistance / 1000;
    public float HalfDistance => CompleteDistance * 0.5f;

    /// <summary>The part that is done.</summary>
    public float RemainingRelative => TraversedDistance / CompleteDistance;

    /// <summary>
    /// True from the departure up to the middle. At exactly half the distance neither this nor
    /// IsArrivingToHomeHarbor holds, and during loading the ship already counts as heading home,
    /// because it waits just beyond the middle.
    /// </summary>
    public bool IsArrivingToForeignHarbor => RemainingDistance > HalfDistance;
    public bool IsArrivingToHomeHarbor => RemainingDistance < HalfDistance;
    public QelTimespan RemainingLoadTime => QelTimespan.FromSeconds(CompleteLoadTime - ElapsedLoadTime);
    /// <summary>
    /// Drops to 0 at departure, when the whole requirement is booked as used at once.
    /// </summary>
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

    /// <summary>
    /// Distance, loading time and fuel are fixed here, so a later upgrade of the ship doesn't alter
    /// them. Without a city the distance is 0, and the voyage counts as completed from the start.
    /// </summary>
    public static Voyage Create(TradeDeal deal, ShipData ship) => new()
    {
        CompleteDistance = (deal.TradeCity?.DistanceInKM ?? 0) * 1000f,
        CompleteLoadTime = ship.LevelInfo.LoadUnload.Seconds,
        FuelRequirement = deal.GetFuelRequirement(),
        RewardContainers = deal.RewardContainers,
        ShipData = ship,
        TradeCity = deal.TradeCity,
    };

    /// <summary>At the ship's own speed, however fast the clock of a test runs.</summary>
    public QelTimespan GetRemainingTime(ShipData ship) =>
        QelTimespan.FromMilliseconds(QelTimespan.HoursToMilliseconds(RemainingKm / ship.SpeedKmPerHour)) + RemainingLoadTime;

    /// <summary>Halfway the ship waits until it is unloaded and loaded.</summary>
    public void Progress(float metres, float seconds, SandboxData sandbox)
    {
        // With 1000 m in all and steps of 300 m, the ship gets to 600 m, waits there until the
        // loading time is used up, then goes on to 900 and 1200 m and is done. A step spent
        // waiting adds no metres.
        if (TraversedDistance > HalfDistance && ElapsedLoadTime < CompleteLoadTime)
        {
            ElapsedLoadTime += seconds;
            return;
        }
        TraversedDistance += metres;
        // Counts a delivery on any call that finds the voyage completed, so callers have to stop
        // once it is. PhysicsTick and SailOn both check this before they call.
        if (IsCompleted) AllianceEventHandling.TryIncreaseTaskProgress(sandbox, Parameters.AllianceProjectTaskType.GlobalDeliveries, 1);
    }

    /// <summary>Each end grants the rewards by itself; where somebody watches, when they have been seen.</summary>
    public void ClaimRewards(SandboxData sandbox)
    {
        // When ShowRewards returns true, nothing is granted here and the flag stays unset, so the
        // rewards are still open.
        if (RewardsClaimed || Presenters.Harbour.ShowRewards(this)) return;
        foreach (var container in RewardContainers) container.Reward.GiveReward(sandbox, false);
        RewardsClaimed = true;
    }

    public string? GetLocalizedDestination() => TradeCity?.GetLocalizedName();
    public Sprite? GetDestinationSprite() => TradeCity?.GetObjectInfo()?.Icon;
    public string GetLocalizedSource(SandboxData sandbox) => sandbox.Player?.CompanyName ?? "";
    public static Sprite? GetSourceIcon() => ObjectParams.Current.PlayerCity;
}
