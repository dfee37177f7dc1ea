/*
 * Works out how many units of a cargo the place could make from its stored ingredients, and makes
 * them on demand. Supply boosters are checked first, since boosted ingredients neither limit the
 * count nor get used up. A waiting vehicle is admitted on the strength of the count; once it is on
 * a platform, loading calls TryProduce for what the stock lacks and then takes the load out of the
 * same Storage.
 */
using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Model.Entities;

public abstract partial class SandboxDataChildFacility
{
    /// <summary>
    /// An entry whose end has passed may stay in the dictionary; it counts as inactive from the
    /// very stamp at which it ends.
    /// </summary>
    public bool IsSupplyBoosterActive(Parameters.TransportableInfo transportable) =>
        SupplyBoosters.TryGetValue(transportable, out var end) && end > Timekeeper.CurrentPhysicsStamp;

    public bool IsIngredientInfinite(Parameters.TransportableInfo transportable) => IsSupplyBoosterActive(transportable);

    /// <summary>Raw cargo never is: there is nothing that a booster could supply.</summary>
    public bool IsInfinite(Parameters.TransportableInfo transportable)
    {
        // Without this exit, cargo with no ingredients would skip the loop below and count as
        // infinite.
        if (transportable.Requirements.Count == 0) return false;
        if (IsSupplyBoosterActive(transportable)) return true;
        foreach (var ingredient in transportable.Requirements.Keys)
            if (!IsSupplyBoosterActive(ingredient)) return false;
        return true;
    }

    /// <summary>How long the cargo's booster still runs, or the longest one of its ingredients.</summary>
    public QelTimespan RemainingBoosterInterval(Parameters.TransportableInfo transportable, bool useRequirements)
    {
        if (!useRequirements) return Remaining(transportable);

        var longest = QelTimespan.Zero;
        foreach (var ingredient in transportable.Requirements.Keys)
            if (Remaining(ingredient) is var remaining && remaining > longest) longest = remaining;
        return longest;

        // The check comes first, so the lookup finds its key and the difference is above zero.
        QelTimespan Remaining(Parameters.TransportableInfo boosted) =>
            IsSupplyBoosterActive(boosted) ? SupplyBoosters[boosted] - Timekeeper.CurrentPhysicsStamp : QelTimespan.Zero;
    }

    /// <summary>How many units the ingredients in the storage are enough for.</summary>
    public virtual int CouldProduceTransportableCount(
        Parameters.TransportableInfo transportable, Dictionary<Parameters.TransportableInfo, int>? reservedTransportables = null)
    {
        if (IsInfinite(transportable)) return MaxStorageCount;
        // The loop would have nothing to lower the limit with, and raw cargo would seem to be
        // makeable without end.
        if (transportable.Requirements.Count == 0) return 0;

        var units = MaxStorageCount;
        foreach (var (ingredient, amount) in transportable.Requirements)
        {
            // IsInfinite would not do here, as it denies raw ingredients even while their booster
            // runs.
            if (IsIngredientInfinite(ingredient)) continue;
            // Reservations can exceed the stock, so the difference stops at zero.
            var available = Math.Max(0, CountInStorage(ingredient) - (reservedTransportables?.GetValueOrDefault(ingredient) ?? 0));
            // The scarcest ingredient decides: with 7 in stock at 2 per unit and 9 at 4 per unit,
            // min(3, 2) gives 2 units.
            units = Math.Min(units, amount == 0 ? 0 : available / amount);
        }
        return units;
    }

    public string CouldProduceTransportableCountToString(Parameters.TransportableInfo transportable) =>
        IsInfinite(transportable) ? "<size=150%>∞</size>" : LocalizationHelper.FormatInt(CouldProduceTransportableCount(transportable));

    /// <summary>Makes as much as asked for and possible; returns how much.</summary>
    public int TryProduce(Parameters.TransportableInfo transportable, int count)
    {
        // Reservations are not passed on, so this may use ingredients held back for queued
        // vehicles.
        var units = Math.Min(CouldProduceTransportableCount(transportable), count);
        if (units < 1) return 0;

        if (!IsStorage())
            foreach (var (ingredient, amount) in transportable.Requirements)
                if (!IsIngredientInfinite(ingredient)) RemoveFromStorage(ingredient, units * amount);
        AddToStorage(transportable, units);
        Presenters.Entities.OverlayChanged(this);
        return units;
    }

    public int CountInStorage(Parameters.TransportableInfo transportableInfo) => Storage.GetValueOrDefault(transportableInfo);

    public void AddToStorage(Parameters.TransportableInfo transportableInfo, int count)
    {
        Storage[transportableInfo] = CountInStorage(transportableInfo) + count;
        var onAdded = OnAddToStorage;
        // Cleared before the call, so the callback can add to the storage without running again,
        // or set a successor that survives.
        OnAddToStorage = null;
        onAdded?.Invoke();
    }

    /// <summary>Callers take only what they counted.</summary>
    public void RemoveFromStorage(Parameters.TransportableInfo transportableInfo, int count) =>
        Storage[transportableInfo] = CountInStorage(transportableInfo) - count;

    /// <summary>Empties the whole storage.</summary>
    public void ResetStorage() => Storage = [];
}
