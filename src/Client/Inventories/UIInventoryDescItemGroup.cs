/*
 * Lists the content of a box as lines of picture and text. Create makes one hidden line as a
 * pattern, and SetTextItems has ShowEach lay out a line like it for each entry.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The content of a box, a line for each thing.</summary>
public sealed class UIInventoryDescItemGroup : Component
{
    public QelLibUIImageLabel Pattern = null!;

    public static UIInventoryDescItemGroup Create(ColumnLayout column)
    {
        var line = QelLibUIImageLabel.Create(column).Hidden();
        line.Get<RowLayout>()!.ChildAlignment = Alignment.MiddleLeft;
        TextStyle.CardName.Apply(line.Label);
        line.Label.Wraps = true;
        return column.Object.Add(new UIInventoryDescItemGroup { Pattern = line });
    }

    /// <summary>
    /// Only things whose InnerType is an InventoryItem get a line; OfType passes over the others
    /// and null.
    /// </summary>
    public void SetTextItems(List<Item> items) => Pattern.ShowEach(
        items.Select(static item => item.InnerType).OfType<InventoryItem>(),
        static (line, item) => line.Set(item.Describe(doShort: false).Text, item.GetImage()));
}
