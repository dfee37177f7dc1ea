/*
 * Builds the comparison of two headquarters levels: two equal sides in a row, each with a stage of
 * pictures and two facts, and the price below. Create only wires the parts together, and the texts
 * stay unset until ShowHQUpgradeDetails is called.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

public sealed partial class HQUIUpgradeScript
{
    public static HQUIUpgradeScript Create(Spot parent)
    {
        var column = Part.Column(parent, "upgrade", 8).StretchingChildren();
        var sides = Part.Row(column, "sides", Frame.Gap);
        // The script is added first and filled afterwards, since each side returns five parts at
        // once. Their order in the tuple must match the assignments below, as the labels share a
        // type and a swap would still compile.
        var panel = column.Object.Add<HQUIUpgradeScript>();
        (panel.CurrentLevelText, panel.Level1, panel.Level2a, panel.CurrentMaxVehiclesText, panel.CurrentMaxRoadsText) = AddSide(sides, Tone.Blue, 1);
        (panel.NextLevelText, panel.Level2b, panel.Level3, panel.NextMaxVehiclesText, panel.NextMaxRoadsText) = AddSide(sides, Tone.Gold, 2);
        panel.PurchaseSCCostText = FactRow.Create(column, "Cash", "General/UPGRADE_TEXT").Value;
        return panel;
    }

    [Preview("headquarters-levels")]
    private static void ShowBoth()
    {
        Sample.Interface();
        var (player, frame) = (Sample.Company().Player!, Frame.Sheet(Canvases.For(ScreenOrder.Dialogs), "EntityDialogs/HEADQUARTERS", "OfficeBuilding"));
        HQUIInfoScript.Create(frame.Content).SetInfo(player);
        Create(frame.Content).ShowHQUpgradeDetails(player);
        frame.Dress(new UIDialog()).InstantShow();
    }

    /// <summary>
    /// Puts two pictures on one stage, for lowerLevel and the level above, of which
    /// ShowHQUpgradeDetails activates one at levels 1 and 2. The left side holds levels 1 and 2,
    /// the right 2 and 3, at sizes of 0.68, 0.81 and 0.94.
    /// </summary>
    private static (Label Level, SceneObject Lower, SceneObject Higher, Label Vehicles, Label Roads) AddSide(Spot sides, Tone tone, int lowerLevel)
    {
        var side = Part.Column(sides, "side", 8).StretchingChildren().Wide(0).Stretching();
        var stage = Part.Panel(side, $"stage/{tone}").High(190);
        return (
            LevelMark.Star(stage, 56, hasRim: true).At(Alignment.UpperLeft, 8, 8).Number,
            AddPicture(stage, lowerLevel),
            AddPicture(stage, lowerLevel + 1),
            FactRow.Create(side, "Truck", "EntityDialogs/DRIVERS").Value,
            FactRow.Create(side, "RoadVariant", "General/OBJECTIVE_TARGET_ROADS_TEXT").Value);
    }

    /// <summary>The house grows with its level.</summary>
    private static SceneObject AddPicture(Spot stage, int level) => Part.Picture(stage, "thing/townhouse").Covering(0.55f + 0.13f * level).Object;
}
