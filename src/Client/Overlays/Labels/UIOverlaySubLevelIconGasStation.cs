/*
 * Picks a gas station's picture by level: level 1 reads entry 0, and a level outside the list
 * gives null.
 */
using Client.Overlays.Elements;
using Engine.Pictures;
using Simulation.Catalog;

namespace Client.Overlays.Labels;

public sealed class UIOverlaySubLevelIconGasStation : UIOverlaySubLevelIcon<UIOverlayGasStation>
{
    public override Sprite? GetLevelSprite(int level) => ObjectParams.Current.GasStationLevelInfos.ElementAtOrDefault(level - 1)?.Sprite;
}
