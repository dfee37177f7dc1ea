/*
 * Builds the scene of the warehouse dialog and two previews, one for upgrading and one for
 * removal. Build creates the fields, the goods row and the tooltip target that SetLevelInfos and
 * ShowGoods fill later, and connects the upgrade and removal actions.
 */
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogWarehouse
{
    [Preview("warehouse")] private static void ShowUpgrade() => Sample.DataDialog(Sample.Company().Warehouses[0], Context.Normal);

    [Preview("warehouse-remove")]
    private static void ShowRemoval()
    {
        var store = Sample.Company().Warehouses[0];
        // Stored goods are what makes HasGoods true, so this preview can also show the line about
        // lost goods. The sample warehouse needs at least one export.
        store.AddToStorage(store.Exports[0], 5);
        Sample.DataDialog(store, Context.Remove);
    }

    [Template("dialog/Warehouse")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogWarehouse();
        var layout = PlaqueLayout.Create(dialog, "Warehouse", dialog.UpgradeWarehouse);
        (dialog.WarehouseLevelImage, dialog.WarehouseLevelText) = (layout.Stage.Picture, layout.Star.Number);
        dialog.SlotCountField = layout.AddLine("ViewGrid", Tone.Blue);
        dialog.SlotCapacityField = layout.AddLine("PackageVariantClosed", Tone.Orange);
        dialog.LoadTimeField = layout.AddLine("TimerSand", Tone.Purple);
        dialog.AddNoteAndRemoval(layout, dialog.RemoveWarehouse);
        dialog.LetTopLevelMakeWay(layout);

        var cargo = layout.AddLowerRow();
        TextStyle.CardName.Write(cargo, "Routes/GOODS");
        // Touch and tooltip are added to the row's object, not to each picture, so one tooltip
        // serves all the goods.
        cargo.Object.Add<Touchable>();
        dialog.Goods = PictureRow.Create(cargo, 44, Alignment.MiddleLeft).High(44).Stretching();
        dialog.WarehouseTooltipTarget = cargo.Object.Add<UIWarehouseTooltipTarget>();
        return layout.Root;
    }
}
