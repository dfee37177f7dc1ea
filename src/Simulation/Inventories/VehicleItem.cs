using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Inventories;

/// <summary>Vehicles at the top level of their type.</summary>
public class VehicleItem : DataItem
{
    public string? VehicleType;
    public string? VehicleVariant;

    private Parameters.VehicleInfo? Info => Parameters.Current.VehicleInfos.GetValueOrDefault(VehicleType ?? "");

    /// <summary>None for one that the type doesn't have.</summary>
    private string? Variant => Info?.Variants.Find(variant => variant == VehicleVariant);

    public override string GetHashID() => Variant is null ? $"{nameof(VehicleItem)}_{Info?.Type}" : $"{nameof(VehicleItem)}_{Info?.Type}_{Variant}";

    public void InitDataWithLevel(int level) => RewardContainer ??= new(CreateReward(level));

    public override void Use()
    {
        if (!IsHeld) return;
        Reward.GiveRewardAsItem(SandboxData.Client!);
        Consume();
    }

    protected override Reward CreateReward() => CreateReward(Parameters.Current.VehicleInfos[VehicleType!].LevelInfos.Count);

    private Reward CreateReward(int level) =>
        Create<VehicleReward>(new() { ["Amount"] = GetAmount(), ["VehicleType"] = VehicleType!, ["Variant"] = Variant!, ["MaxLevel"] = level });
}
