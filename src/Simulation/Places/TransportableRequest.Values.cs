namespace Simulation.Places;

/// <summary>What a request pays, and what it costs to finish it at once.</summary>
public sealed partial class TransportableRequest
{
    public int GetBaseSCValue() => throw new NotSupportedException("Requests pay nothing yet");
    public int GetSCValue() => throw new NotSupportedException("Requests pay nothing yet");
    public int GetAdSCValue() => throw new NotSupportedException("Requests pay nothing yet");
    public int XPValueForCity() => throw new NotSupportedException("Requests pay nothing yet");
    public int BaseAndTaxedXPValueForCity() => throw new NotSupportedException("Requests pay nothing yet");
    public int XPValueForPlayer() => throw new NotSupportedException("Requests pay nothing yet");
    public int BaseAndTaxedXPValueForPlayer() => throw new NotSupportedException("Requests pay nothing yet");
    public int GetPassiveSCValue(int count) => throw new NotSupportedException("Requests pay nothing yet");

    /// <summary>Notes.</summary>
    public int GetInstantCompletePrice(float multiplier, bool ignoreLength = false) => throw new NotSupportedException("Requests pay nothing yet");

    public int GetInstantCompleteCoins(float multiplier) => throw new NotSupportedException("Requests pay nothing yet");
    public float GetLengthCoinsMultiplier() => throw new NotSupportedException("Requests pay nothing yet");
    public float GetLengthXpMultiplier() => throw new NotSupportedException("Requests pay nothing yet");
    public int TryAddAllianceRewardBoosterBonus(int value) => throw new NotSupportedException("Requests pay nothing yet");
}
