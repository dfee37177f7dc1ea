using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

/// <summary>The one kind without a reward: using it only uses it up.</summary>
public class RoadBoosterItem : BoosterItem
{
    protected override CustomType BoosterType => CustomType.Undefined;

    public override string GetName() => InWords(Name);
    public override void GeneratedRewardByItemDefinition() { }
    public override void Activate() => Logger.Log($"Use Item: {nameof(RoadBoosterItem)}");
}
