/*
 * Picks a road's picture by level: level 1 reads entry 0, and one outside the list gives null.
 */
using Client.Overlays.Elements;
using Engine.Pictures;
using Simulation.Catalog;

namespace Client.Overlays.Labels;

public sealed class UIOverlaySubLevelIconRoad : UIOverlaySubLevelIcon<UIOverlayRoad>
{
    public override Sprite? GetLevelSprite(int level) => ObjectParams.Current.RoadLevelInfos.ElementAtOrDefault(level - 1)?.Sprite;
}
