/*
 * Shows the icon and name of a product on a small plate: Create lays out the parts once, and Show
 * fills them again for each product.
 */
using Client.Placement.Products;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Placement;

/// <summary>A small card without a key: what is being built.</summary>
public sealed class PlacementCard : Component
{
    public StagePicture Picture = null!;
    public Label CardName = null!;

    public static PlacementCard Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card").Sized(170, 168);
        var picture = StagePicture.Create(paper, Tone.Teal).Filling(6, 6, 6, 44);
        var name = (TextStyle.CardName with { Size = 17 }).WriteLines(paper, alignment: Alignment.MiddleCenter);
        // The name takes 42 units from 2 above the lower edge, which makes up the 44 that the
        // picture leaves free there.
        return paper.Object.Add(new PlacementCard { Picture = picture, CardName = name.Across(Edge.Bottom, 2, 42, 6, 6) });
    }

    public void Show(BuildProduct product)
    {
        Picture.Show(product.IconSprite, Tone.Teal);
        CardName.Text = product.Name;
    }
}
