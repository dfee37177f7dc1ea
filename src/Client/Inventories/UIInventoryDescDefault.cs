/*
 * Builds a fixed sign and sentence for the card; it inherits the empty OnSelectedItem, so nothing
 * has to be refreshed when this face is turned up.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Inventories;

/// <summary>The card while nothing is chosen.</summary>
public sealed class UIInventoryDescDefault : UIInventoryDescBase
{
    public static UIInventoryDescDefault Create(Spot card)
    {
        var face = Part.Column(card, "nothing", Frame.Gap, Alignment.MiddleCenter).Filling(40, 40);
        Part.Sign(face, "PackageVariant").Tinted(Palette.PaleBlue).Sized(160, 160);
        TextStyle.Body.WriteLines(face, "Inventory/NOTHING_CHOSEN", Alignment.UpperCenter).Tinted(Palette.SoftInk);
        return face.Object.Add(new UIInventoryDescDefault());
    }
}
