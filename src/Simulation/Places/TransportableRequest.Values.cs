using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Places;

/// <summary>The reward of a request, and the price to finish it at once. Both ends come to the same figures.</summary>
public sealed partial class TransportableRequest
{
    private PlayerData? Player => Facility.Sandbox.Player;
    private int BoosterMultiplier => Player?.BoosterRequestRewardMultiplier ?? 1;

    public float GetLengthCoinsMultiplier() => Length switch
    {
        RequestLength.Small => Parameters.Current.RequestSettingsValues.SmallRewardCoinsEfficiency,
        RequestLength.Medium => Parameters.Current.RequestSettingsValues.MediumRewardCoinsEfficiency,
        RequestLength.Large => Parameters.Current.RequestSettingsValues.LargeRewardCoinsEfficiency,
        _ => 1,
    };

    public float GetLengthXpMultiplier() => Length switch
    {
        RequestLength.Small => Parameters.Current.RequestSettingsValues.SmallRewardXpEfficiency,
        RequestLength.Medium => Parameters.Current.RequestSettingsValues.MediumRewardXpEfficiency,
        RequestLength.Large => Parameters.Current.RequestSettingsValues.LargeRewardXpEfficiency,
        _ => 1,
    };

    /// <summary>Coins of the whole request, before boosters.</summary>
    public int GetBaseSCValue() => Round(GetLengthCoinsMultiplier() * (TargetCount * TransportableInfo.Value));

    /// <summary>Coins paid when it is collected.</summary>
    public int GetSCValue() => TryAddAllianceRewardBoosterBonus(GetBaseSCValue() * BoosterMultiplier);

    /// <summary>Coins on top for watching an advertisement.</summary>
    public int GetAdSCValue() => (int)(Parameters.Current.RequestTierAdRewards[(int)TransportableInfo.MyTier] * GetSCValue());

    /// <summary>Coins paid at once for what a vehicle unloads. Even an empty bus brings one.</summary>
    public int GetPassiveSCValue(int count) => Math.Max(1, Round(GetLengthCoinsMultiplier() * (count * TransportableInfo.Value) * BoosterMultiplier));

    public int XPValueForCity() => TryAddAllianceRewardBoosterBonus(BaseAndTaxedXPValueForCity() * BoosterMultiplier);

    /// <summary>Nothing for a town that can't grow any more.</summary>
    public int BaseAndTaxedXPValueForCity() =>
        Facility is CityData { LevelInfo: { NextLevel: { } next } level } ? TaxXP(next.RequiredXP - level.RequiredXP) : 0;

    public int XPValueForPlayer() => TryAddAllianceRewardBoosterBonus(BaseAndTaxedXPValueForPlayer() * BoosterMultiplier);

    /// <summary>Nothing on the last level.</summary>
    public int BaseAndTaxedXPValueForPlayer() => Player?.LevelInfo is { NextLevel: not null } level ? TaxXP(level.Experience) : 0;

    /// <summary>Notes that finish it at once; never less than one.</summary>
    /// <param name="multiplier">The multiplier of the place that asks.</param>
    /// <param name="ignoreLength">Leaves out what long requests pay more.</param>
    public int GetInstantCompletePrice(float multiplier, bool ignoreLength = false) => GetPriceOf(RemainingCount, multiplier, ignoreLength);

    /// <summary>The price to finish it as it was before the last load arrived.</summary>
    /// <param name="multiplier">The multiplier of the place that asks.</param>
    public int GetPriceOfLastLoad(float multiplier) => GetPriceOf(Math.Max(0, TargetCount - CurrentCount + LastLoad), multiplier, ignoreLength: false);

    /// <summary>The same in coins.</summary>
    public int GetInstantCompleteCoins(float multiplier) =>
        Round((Parameters.Current.InstantCompletionModifier + 1) * GetWorthOf(RemainingCount, multiplier, ignoreLength: false));

    public int TryAddAllianceRewardBoosterBonus(int value) =>
        Player?.Alliance?.Boosters.CityRequestRewards is { Level: > 0, IsActive: true } booster
            ? (int)((float)(1 + booster.LevelInfo!.Rewards / 100) * value)
            : value;

    /// <summary>A half goes to the even neighbour.</summary>
    private static int Round(float value) => (int)MathF.Round(value);

    private int GetPriceOf(int units, float multiplier, bool ignoreLength)
    {
        var notes = Player?.GetNotesEquivalent(GetWorthOf(units, multiplier, ignoreLength)) ?? 0;
        return Math.Max(1, Round((Parameters.Current.InstantCompletionModifier + 1) * notes));
    }

    private int GetWorthOf(int units, float multiplier, bool ignoreLength) =>
        2 * Round((ignoreLength ? 1 : GetLengthCoinsMultiplier()) * (TransportableInfo.Value * units) * multiplier);

    /// <summary>From some level of the player on, only a part counts of what one request gives above a share of the whole level.</summary>
    /// <param name="levelXP">The experience that the level takes from its beginning to its end.</param>
    private int TaxXP(int levelXP)
    {
        var rules = Parameters.Current;
        var xp = Round(GetLengthXpMultiplier() * (TargetCount * TransportableInfo.XP));
        if (Player is null || Player.LevelInfo.Level < rules.XPTaxStartPlayerLevel) return xp;

        var untaxed = (int)MathF.Floor(MathF.Min(rules.XPTaxLimitDivider * levelXP, xp));
        return untaxed + (int)MathF.Floor(rules.XPTaxMultiplier * (xp - untaxed));
    }
}
