/*
 * Builds the goods dialog once: a scrolling grid of cargo keys at the left and, beside it, a card
 * with heading, description, hint and production layers. Only one key, one layer column and one
 * slot are made here. All three start hidden and are templates, which ShowEach in the other half
 * of the class repeats for the cargo at hand. The preview opens the finished panel with the cargo
 * that fills it most.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Routes;

public sealed partial class UITransportableMapPanel
{
    private const float ListWidth = 440;

    [Screen(ScreenOrder.Dialogs)]
    public static UITransportableMapPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "Routes/GOODS", "PackageVariant");
        // Six cells of 64 with five gaps of 6 take 6 * 64 + 5 * 6 = 414, which fits into
        // ListWidth. A wider cell or a seventh column needs a wider list.
        var grid = Part.Add<GridLayout>(ScrollArea.Create(frame.Content).Along(Edge.Left, 0, ListWidth).Content, "goods");
        (grid.CellSize, grid.Spacing, grid.Constraint, grid.ConstraintCount) = (new(64, 64), new(6, 8), GridConstraint.Columns, 6);

        var page = Part.Plate(frame.Content, "card").Filling(left: ListWidth + Frame.Gap);
        // The 92 keeps the layers clear of the texts above them: the heading ends at 12 + 44 = 56
        // and the description at 56 + 28 = 84.
        var chains = ScrollArea.Create(page).Filling(14, 14, 92, 14);
        return frame.Dress(new UITransportableMapPanel
        {
            ListItem = RoundKey.Create(grid, "thing/milk").Hidden(),
            Heading = TextStyle.Large.Write(page, alignment: Alignment.MiddleCenter).Across(Edge.Top, 12, 44, 20, 20),
            About = TextStyle.Small.Write(page, alignment: Alignment.MiddleCenter).Across(Edge.Top, 56, 28, 20, 20),
            Hint = TextStyle.Sentence.WriteLines(page, "Routes/CHAIN_HINT", Alignment.MiddleCenter).Centered(700, 80).Tinted(Palette.SoftInk),
            LayerTemplate = CreateLayer(Part.Row(chains.Content, "layers", 36, Alignment.UpperCenter).StretchingChildren()),
        });
    }

    [Preview("routes-goods")]
    private static void ShowLongestChain()
    {
        // Show must come before the selection, because it fills the list of keys in which the
        // selection marks the chosen one.
        var panel = Sample.Screen<UITransportableMapPanel>();
        panel.Show();
        // The links of all chains are added up, so two chains of three (6) win over a single chain
        // of five.
        var goods = Parameters.Current.TransportableInfos.Values;
        panel.OnTransportableSelected(goods.MaxBy(static cargo => TransportableUtility.GetWeaveStrings(cargo).Sum(chain => chain.Count))!);
    }

    private static ColumnLayout CreateLayer(Spot layers)
    {
        var column = Part.Column(layers, "layer", 6, Alignment.UpperCenter).Padded(4, 12).Wide(150).Hidden();
        Part.Ground(column, "plate/field");

        // SetLayerContents finds this slot through its Amount and the arrow through its Marker,
        // both while inactive. It switches the slot's children off for a gap, and the arrow off in
        // the product's layer, so both must stay below the slot.
        var slot = Part.Box(column, "good").Sized(140, 104).Hidden();
        var name = TextStyle.Figure.Write(slot, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 0, 26);
        Marker.Create(slot, Tone.Blue, "ArrowRightBold").At(Alignment.UpperRight, -38, 23, 30, 30);
        slot.Object.Add(new Amount { Picture = Tile.Create(slot).At(Alignment.UpperCenter).Picture, Value = name });
        return column;
    }
}
