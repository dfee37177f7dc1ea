/*
 * Turns a vehicle in the inventory into a vehicle reward. FindKeys checks the stored type and
 * variant against the current parameters, and both the hash ID and the reward take the variant
 * from there. The reward is built for the top level of the type, unless InitDataWithLevel has
 * filled the container with another level first.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Inventories;

/// <summary>Vehicles at the top level of their type.</summary>
public class VehicleItem : DataItem
{
    public string? VehicleType;
    public string? VehicleVariant;

    /// <summary>Its type and variant as the game knows them; none for one that it doesn't have.</summary>
    public (string? Type, string? Variant) FindKeys()
    {
        var info = Parameters.Current.VehicleInfos.GetValueOrDefault(VehicleType ?? "");
        return (info?.Type, info?.Variants.Find(variant => variant == VehicleVariant));
    }

    public override string GetHashID()
    {
        var (type, variant) = FindKeys();
        // A variant that the type lacks is left out of the ID, so type T with an unknown variant
        // gives VehicleItem_T.
        return variant is null ? $"{nameof(VehicleItem)}_{type}" : $"{nameof(VehicleItem)}_{type}_{variant}";
    }

    /// <summary>
    /// A container that already exists is kept, so the level has an effect only if this runs before
    /// the container is filled.
    /// </summary>
    public void InitDataWithLevel(int level) => RewardContainer ??= new(CreateReward(level));

    public override void Use()
    {
        if (!IsHeld) return;
        // Giving comes before consuming, so a break in between can't take the item without its
        // reward.
        Reward.GiveRewardAsItem(SandboxData.Client!);
        Consume();
    }

    /// <summary>
    /// The number of levels serves as the top level. VehicleType must be a known one here, as the
    /// indexer has no fallback like that of FindKeys.
    /// </summary>
    protected override Reward CreateReward() => CreateReward(Parameters.Current.VehicleInfos[VehicleType!].LevelInfos.Count);

    private Reward CreateReward(int level) => Create<VehicleReward>(
        new() { ["Amount"] = GetAmount(), ["VehicleType"] = VehicleType!, ["Variant"] = FindKeys().Variant!, ["MaxLevel"] = level });
}
