/*
 * Builds a booster's disc from layers and colours them in Setup by booster type and by whether it
 * is an alliance's. The other layers lie within the outline, so switching the outline on or off
 * does so for the whole disc.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Boosters;
using Simulation.Catalog;

namespace Client.Boosters;

/// <summary>The layers of a booster's disc.</summary>
[Authored]
public sealed class BoostIconManager
{
    /// <summary>The middle is paler, because a picture may have the colour of its disc.</summary>
    private const float Paling = 0.7f;

    public Image Outline = null!, Fill = null!, Gradient = null!, Icon = null!;

    public static BoostIconManager Create(Spot place)
    {
        var outline = Part.Picture(place, "disc").At(Alignment.MiddleLeft, 0, 0, PlayerBoost.Size, PlayerBoost.Size);
        // The fill covers 0.9 of the outline and the gradient 0.7, which leaves a rim of each
        // visible.
        return new()
        {
            Outline = outline,
            Fill = Part.Sign(outline, "Circle").Covering(0.9f),
            Gradient = Part.Sign(outline, "Circle").Covering(0.7f),
            Icon = Part.Slot(outline).Covering(0.74f),
        };
    }

    public void Setup(BoosterType type, bool isAlliance)
    {
        Outline.Color = PlayerBoostHolder.IconOutline(isAlliance);
        Fill.Color = PlayerBoostHolder.IconFill(isAlliance, type);
        // Goes 0.7 of the way to white: a channel of 0.5 becomes 0.85.
        Gradient.Color = Color.Lerp(PlayerBoostHolder.IconGradient(isAlliance, type), Color.White, Paling);
        Icon.Sprite = AssetManager.Instance.Graphic.GetIconFromBoosterType(type);
        Outline.SetActive(true);
    }

    public void DisableIcon() => Outline.SetActive(false);
}
