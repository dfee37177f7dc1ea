/*
 * Fills the dialog for upgrading or removing a warehouse and carries out both. The overrides give
 * the base class the levels, prices and texts of this warehouse and the events to send.
 * SetLevelInfos writes the picture and the three fields for a level, then the goods row and its
 * tooltip. Nearly everything is read through Store, which comes from DialogData, so data must be
 * set first.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Routes;
using Client.Services.Analytics;
using Client.Views.Buildings;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.Localization.LocalizationHelper;
using static Simulation.Localization.LocalizedTerms;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogWarehouse : BuildingDialog<Warehouse, Parameters.WarehouseLevelInfo>
{
    public Image WarehouseLevelImage = null!;
    public Label WarehouseLevelText = null!;
    public UpgradeableDataField SlotCountField = null!, SlotCapacityField = null!, LoadTimeField = null!;
    public PictureRow Goods = null!;
    public UIWarehouseTooltipTarget WarehouseTooltipTarget = null!;

    public override List<Parameters.WarehouseLevelInfo> TypeLevels => Store.TypeInfo.LevelInfos;

    protected override Parameters.WarehouseLevelInfo LevelInfo => Store.LevelInfo;
    /// <summary>
    /// Unlocks are recorded by category, not by warehouse, and a category without an entry counts
    /// as 0.
    /// </summary>
    protected override int UnlockedLevel => Player.UnlockedWarehouseLevels.GetValueOrDefault(Category);
    protected override int RefundValue => Store.RefundValue;
    protected override string Description => Store.GetLocalizedName();

    private WarehouseData Store => DialogData.Data;
    private Parameters.WarehouseCategory Category => Store.TypeInfo.Category;

    /// <summary>Goods from here that are still on the road have nowhere to come back to.</summary>
    private bool HasGoods => Store.Exports.Exists(goods => Store.CountInStorage(goods) > 0)
        || Store.Sandbox.VehicleList.Exists(lorry => lorry.CargoCount > 0 && lorry.Route?.Source == Store);

    public override void SetData(IOverlayData? data)
    {
        base.SetData(data);
        UIRouteCreatorPanel.Current?.RouteInfoElement.Hide();
    }

    /// <summary>
    /// The base class's Upgrade is handed Raise, which gets the price as its argument, and the
    /// sound to go with it.
    /// </summary>
    public void UpgradeWarehouse() => Upgrade(Raise, UIAudioTypes.UpgradeBusStop);

    public void RemoveWarehouse()
    {
        // Level, refund and category are still read from Store after the removal is sent, so
        // FinishRemoval has to come last.
        Send.WarehouseRemove(Store);
        AnalyticsManager.WarehouseRemove(Store.Level, RefundValue, Category);
        FinishRemoval(UIAudioTypes.RemoveBusStop);
    }

    protected override UpgradeTerms GetTerms(Parameters.WarehouseLevelInfo level) => new(level.Cost, level.UnlockPlayerLevel, level.UnlockHardCurrencyCost);
    protected override void SendUnlock(int level, int notes) => Send.WarehouseUnlockLevel(level, notes, Category);

    /// <summary>
    /// The warning is added when an export is in storage, or when a loaded vehicle runs a route
    /// that starts here. An empty warehouse with one such vehicle on the road therefore still gets
    /// it.
    /// </summary>
    protected override string DescribeRemoval() => HasGoods
        ? $"{base.DescribeRemoval()}\n{Texts.Translate("EntityDialogs/GOODS_LOST")}"
        : base.DescribeRemoval();

    /// <summary>
    /// The fixed texts don't touch Store. In other contexts Store is read only once there is data,
    /// since it would fail on a null DialogData.
    /// </summary>
    protected override string GetTopicText(Context context) => context switch
    {
        Context.Normal => General.UPGRADE_WAREHOUSE_TEXT,
        Context.Remove => General.REMOVE_WAREHOUSE_TEXT,
        _ => DialogData is null ? General.WAREHOUSE_TEXT : Store.GetLocalizedName(),
    };

    protected override void SetLevelInfos(Parameters.WarehouseLevelInfo levelInfo)
    {
        // Levels count from 1 and the list from 0, so level 3 reads entry 2.
        var pictures = ObjectParams.Current.WarehouseLevelInfos[levelInfo.Level - 1].Sprites;
        // If the level has no picture for this category, the image keeps the sprite it had.
        if (pictures.Find(picture => picture.Category == Category) is { } own) WarehouseLevelImage.Sprite = own.Sprite;
        (WarehouseLevelImage.Color, WarehouseLevelText.Text) = (IconImageColor, FormatInt(levelInfo.Level));

        var (slots, time) = (FormatInt(levelInfo.ConcurrentTransportables), WriteTime(levelInfo.WarehouseLoadUnload));
        ShowAttribute(SlotCountField, General.SLOTS_TEXT, slots, level => level.ConcurrentTransportables, count => FormatInt(count));
        // The current capacity comes from Store, not from levelInfo. The limits read from the
        // levels are written through WithPerk, which asks Store to add a possible perk bonus.
        ShowAttribute(SlotCapacityField, General.SLOT_CAPACITY_TEXT, FormatInt(Store.GetStorageCap()), level => level.StorageLimit, WithPerk);
        ShowAttribute(LoadTimeField, General.LOADING_TEXT, time, level => level.WarehouseLoadUnload, WriteTime);
        ShowGoods();
    }

    private static string WriteTime(QelTimespan time) => time.ToStringLocalizedReadableLongWithFraction();
    private string WithPerk(int limit) => FormatInt(Store.GetStorageCapWithPossiblePerkBonus(limit));

    private void ShowGoods()
    {
        // Goods without object info give a null entry, so the array keeps one place for each
        // export, in the same order. The row and the tooltip share this array.
        var pictures = Store.Exports.Select(goods => goods.GetObjectInfo()?.IconAndBackgroundSprite).ToArray();
        Goods.Show(pictures);
        WarehouseTooltipTarget.DataProvider = new()
        {
            Title = Store.GetLocalizedName(),
            Description = General.WAREHOUSE_STORES_TITLE,
            Data = pictures,
            Constraint = GridConstraint.Rows,
        };
    }

    private void Raise(int price)
    {
        Send.WarehouseUpgrade(Store);
        // Store.Level is read for the report before TryLevelUp is called, so that call can't
        // change the level reported.
        AnalyticsManager.WarehouseUpgrade(Store.Level, price, Category);
        Store.TryLevelUp();
    }
}
