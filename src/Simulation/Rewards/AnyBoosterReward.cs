using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>A booster that the player's level chooses.</summary>
public class AnyBoosterReward : BoosterRewardBase
{
    protected override string AmountKey => "Amount";

    public override bool IsInstantReward() => true;
    public override InventoryItem? GetRewardAsItem() => null;

    public override BoosterRewardData GetValue(bool forceBaseValue, SandboxData sandbox) =>
        forceBaseValue || Scalers.Count == 0 ? Value : Scalers.ConvertAll(scaler => scaler.Object.Scale(this, sandbox))[^1];

    public override Reward Copy(SandboxData sandbox) => new AnyBoosterReward { Value = GetValue(false, sandbox) };

    public override List<object?> GetRewardLog() =>
        ["Reward:", "Type=", Value.BoosterType.ToString(), $"Amount={Value.Amount}", "Timespan=", Value.Timespan.ToStringTwoComponentShort()];
}
