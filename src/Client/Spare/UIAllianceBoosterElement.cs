/*
 * Shows one alliance booster's icon with a tooltip, starting hidden. It does not follow the
 * booster by itself: its owner calls Refresh, which loads the data anew and switches the object on
 * or off.
 */
using Client.Alliances.Boosts;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances.Boosts;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Model;

namespace Client.Spare;

/// <summary>The picture of a booster of the alliance, there only while that runs.</summary>
public sealed class UIAllianceBoosterElement : Component
{
    public AllianceBoosterType Type;

    public static UIAllianceBoosterElement Create(Spot parent, AllianceBoosterType type) =>
        Part.Slot(parent).Sized(34, 34).Hidden().WithTooltip(new AllianceBoosterTextProdiver { Type = type })
            .Object.Add(new UIAllianceBoosterElement { Type = type });

    public void Refresh()
    {
        if (SandboxData.Client is null) return;

        // The alliance members of BoosterType must stand in a row in the order of
        // AllianceBoosterType: number 2 maps to the second after AllianceCityRequestGeneration.
        var kind = BoosterType.AllianceCityRequestGeneration + (int)Type;
        var source = new BoostDataHandler(kind);
        source.RefreshAllianceBoosterData();
        Get<Image>()!.Sprite = AssetManager.Instance.Graphic.GetIconFromBoosterType(kind);
        Object.SetActive(source.AllianceBooster is { IsActive: true });
    }
}
