/*
 * Shows a part's picture above its price on a card, and hides the whole card when there is no
 * price. Show works for shapes, and ShowColor feeds it a circle in the colour that is for sale.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>A premium part of a logo, and its price.</summary>
public sealed class LogoPartReference : Component
{
    public Image Image = null!;
    public Label TypeText = null!;
    public Label PriceText = null!;

    /// <param name="price">None hides the tile.</param>
    /// <param name="sprite">The part's shape.</param>
    /// <param name="color">Tints it.</param>
    public void Show(AlliancePrice? price, Sprite? sprite, Color color)
    {
        Object.SetActive(price is not null);
        // Without a price the old picture and text stay, unseen, until the next price replaces
        // them.
        if (price is { } due) (Image.Sprite, Image.Color, PriceText.Text) = (sprite, color, $"{due.Currency.GetTextSprite()} {due.Amount}");
    }

    /// <summary>
    /// A null colour gives a null price, so the tile is hidden and the white is never drawn.
    /// </summary>
    public void ShowColor(Parameters.AllianceLogoInfo.ColorInfo? color) => Show(color?.Price, new("sign/Circle"), color?.Color ?? Color.White);

    public static LogoPartReference Create(Spot parent, Term kind)
    {
        var card = Part.Plate(parent, "card").Sized(200, 256);
        var stage = StagePicture.Create(card, Tone.Purple, zoom: 0.76f).Filling(6, 6, 6, 90);
        var type = TextStyle.CardName.Write(card, kind, Alignment.MiddleCenter).Across(Edge.Bottom, 54, 30, 10, 10);
        var price = TextStyle.Large.Write(card, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 10, 44, 10, 10);
        return card.Object.Add(new LogoPartReference { Image = stage.Picture, TypeText = type, PriceText = price });
    }
}
