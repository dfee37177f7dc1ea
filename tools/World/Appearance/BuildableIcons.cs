/*
 * Builds the icon assets for the configured vehicles and ships, keyed by type, with names put
 * together by Model.Of.
 */
using Simulation.Catalog;
using Simulation.Configuration;

namespace World.Appearance;

/// <summary>The pictures of vehicles and ships that are only made when a bundle shows them.</summary>
public static class BuildableIcons
{
    public static BuildableAssets Build(Parameters configuration)
    {
        var icons = new BuildableAssets();
        foreach (var (type, info) in configuration.VehicleInfos)
        {
            // Icons are added in rising order of level, from 1 on.
            var levels = new VehicleSpriteAssets(1);
            for (var level = 1; level <= info.LevelInfos.Count; level++) levels.VehicleLevels.Add(Icon(Model.Of(type, level).Picture.Name));
            icons.VehicleIcons[type] = levels;
        }
        foreach (var type in configuration.ShipInfos.Keys)
        {
            // Ships get the picture of level 1 alone, and the side view adds "/side" to its name.
            icons.ShipIcons[type] = Icon(Model.Of(type, 1).Picture.Name);
            icons.ShipSideIcons[type] = Icon(Model.Of(type, 1).Picture.Name + "/side");
        }
        return icons;
    }

    private static BaseAddressableSpriteAsset Icon(string name) => new() { spriteAsset = new(name) };
}
