using Client.Placement.Buildings;
using Client.Services.Analytics;
using Engine.Pictures;
using Simulation;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Shopping;

namespace Client.Placement.Products;

/// <summary>One type of decoration. It's bought into the store first; the next click takes it from there to the map.</summary>
public sealed class CosmeticBuildProduct(string type, bool allowPurchase, Timestamp claimedTimestamp) : BuildProduct
{
    private readonly bool _isReward;

    public CosmeticBuildProduct(PlaceableBuildingData decoration) : this(decoration.TypeInfo.Type, false, decoration.ClaimedTimestamp) =>
        _isReward = decoration.IsReward;

    public ObjectParams.PlaceableBuildingInfo? ObjectInfo => ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == type);

    public override CardType Type => CardType.Decoration;
    public override string ID => type;
    public override int OrderValue => 666;
    public override Timestamp OrderTimestamp => claimedTimestamp;
    public override bool IsFeatureUnlocked => false;
    public override bool IsReward => _isReward;
    public override bool CanPurchase => allowPurchase;
    public override string Name => ObjectInfo is { } look ? LocalizationHelper.GetLocalizedName(look) : KindName;
    public override string Description => CurrentLimit > 0 ? $"{KindName}\n{ObjectCount}/{CurrentLimit}" : KindName;
    public override Sprite? IconSprite => ObjectInfo?.Sprite;
    public override int Weight => Info?.Weight ?? 0;

    /// <summary>All that the player owns.</summary>
    public override int CurrentLimit => Owned.Count();

    /// <summary>Those in the store.</summary>
    public override int ObjectCount => Stored.Count();

    public override bool IsPurchasable => allowPurchase || ObjectCount > 0;
    public override bool IsUnlockable => false;
    public override bool IsVisible => allowPurchase || CurrentLimit > 0;

    private static string KindName => Texts.Translate("General/TYPE_NAME_COSMETIC_BUILDING");
    private Parameters.PlaceableBuildingInfo? Info => Parameters.Current.PlaceableBuildingInfos.GetValueOrDefault(type);
    private IEnumerable<PlaceableBuildingData> Owned => World.PlaceableBuildingList.Where(decoration => decoration.TypeInfo.Type == type);
    private IEnumerable<PlaceableBuildingData> Stored => Owned.Where(decoration => !decoration.IsPlaced);

    public override bool GetIsBuildLimitReached() => ObjectCount > 0;
    public override int GetBaseLevelCost() => 0;
    public override int GetCardCost() => (ObjectCount > 0 ? Info?.MovingCost : Info?.Cost) ?? 0;
    public override int GetBuildCount() => Stored.Count(decoration => !decoration.IsChecked);

    protected override void OnTapped()
    {
        if (Stored.FirstOrDefault() is { } stored) Fetch(stored);
        else if (allowPurchase) Buy();
    }

    private void Fetch(PlaceableBuildingData decoration)
    {
        World.SendEvent.CheckPlaceableBuilding(type);
        LeaveMenu(panel => panel.StartPlacement(Placeable.PlaceableRelocate(decoration)));
    }

    private void Buy()
    {
        var cost = GetCardCost();
        if (!Player.TryPayNotes(cost, "")) return;

        Presenters.Orders.Placed(Order.Decoration, ID);
        World.SendEvent.PlaceableBuildingBuy(type);
        AnalyticsManager.DecorationPurchase(type, cost);
    }
}
