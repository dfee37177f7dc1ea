/*
 * A button that carries the level shield, built on an existing level mark whose shape becomes its
 * image.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;

namespace Client.Hud.Counters;

/// <summary>The company's level, which experience flies to.</summary>
public sealed class PlayerLevelShield : CustomButton
{
    public IconNames ShieldIcon = IconNames.LevelShield;
    public Image Shield = null!;

    public static PlayerLevelShield Create(LevelMark look) =>
        look.Object.Add(new PlayerLevelShield { Shield = look.Shape, canvasGroup = look.Object.Add<UiGroup>() });

    public override void Init()
    {
        // The icon is read here, so a different ShieldIcon must be set before Init.
        Shield.Sprite = AssetManager.Instance.Graphic.GetIcon(ShieldIcon);
        base.Init();
    }
}
