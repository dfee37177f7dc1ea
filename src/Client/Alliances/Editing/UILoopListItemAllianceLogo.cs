/*
 * Draws one choice of a logo carousel: a frame, an illustration or a colour. The selector's
 * callbacks call the method for the kind of part, which picks sprite and tint and works out
 * whether a padlock is due; Show then puts them on the card. A part is locked when its price is
 * above zero and the alliance doesn't own it.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>A part of a logo, with a padlock while it has still to be bought.</summary>
public sealed class UILoopListItemAllianceLogo : Component
{
    public Image Image = null!;
    public Image PremiumImage = null!;
    public Button Button = null!;

    /// <summary>
    /// Without an alliance a new set stands in, so the methods below need no null check.
    /// </summary>
    private static AllianceLogoPartsSetData Owned => AllianceData.Client?.LogoOwnedParts ?? new();

    public void SetFrameItemData(Parameters.AllianceLogoInfo.Frame frame) =>
        Show(frame.ObjectParam?.Background, Palette.SoftInk, frame.Price.Amount > 0 && !Owned.Frames.Contains(frame.ID));

    public void SetIllustrationItemData(Parameters.AllianceLogoInfo.Illustration illustration) =>
        Show(illustration.ObjectParam?.Sprite, Palette.SoftInk, illustration.Price.Amount > 0 && !Owned.Illustrations.Contains(illustration.ID));

    public void SetColorItemData(Parameters.AllianceLogoInfo.ColorInfo color)
    {
        // The selector uses this method for both colour carousels, so a colour owned for either
        // side shows no padlock in both.
        var isOwned = Owned.BackgroundColors.Contains(color.ID) || Owned.ForegroundColors.Contains(color.ID);
        Show(new("sign/Circle/grey"), color.Color, color.Price.Amount > 0 && !isOwned);
    }

    public static UILoopListItemAllianceLogo Create(Spot parent)
    {
        var ground = Part.Plate(parent, "field").Sized(60, 60);
        return ground.Object.Add(new UILoopListItemAllianceLogo
        {
            Image = Part.Slot(ground).Covering(0.86f),
            PremiumImage = Part.Picture(ground, "solid/Lock/gold").At(Alignment.LowerRight, -6, -4, 28, 28),
            Button = ground.Clickable(),
        });
    }

    private void Show(Sprite? sprite, Color color, bool isLocked)
    {
        (Image.Sprite, Image.Color) = (sprite, color);
        PremiumImage.SetActive(isLocked);
    }
}
