/*
 * Holds the looks of buildings, roads and containers as plain records that the lists of
 * ObjectParams are made of. Records with levels derive from LevelInfo or BaseAndLevelInfo, and
 * GenerateShortcuts must have run over their lists before the links between levels can be used.
 * The Load methods hand out the reference the record already holds, so they cost nothing and give
 * null where the data has no entry.
 */
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    public class TemplateAndSpriteLevelInfo : Parameters.LevelInfo<TemplateAndSpriteLevelInfo>
    {
        public Template? Template;
        public Sprite? Sprite;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;
    }

    public class WarehouseCategoryAndTemplate
    {
        public Parameters.WarehouseCategory Category;
        public Template? Template;

        public Template? LoadTemplate() => Template;
    }

    public class WarehouseCategoryAndSprite
    {
        public Parameters.WarehouseCategory Category;
        public Sprite? Sprite;

        public Sprite? LoadSprite() => Sprite;
    }

    /// <summary>
    /// Templates and Sprites are separate lists, and nothing keeps them in step: match entries by
    /// Category, not by index.
    /// </summary>
    public class WarehouseTemplatesAndSpriteLevelInfo : Parameters.LevelInfo<WarehouseTemplatesAndSpriteLevelInfo>
    {
        public List<WarehouseCategoryAndTemplate> Templates = [];
        public List<WarehouseCategoryAndSprite> Sprites = [];
    }

    public class PlaceableBuildingInfo : SortableType<string>
    {
        public string? LocalizationNameKey;
        public string? LocalizationDescKey;
        public Template? Template;
        public Sprite? Sprite;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;
    }

    /// <summary>
    /// Besides the link to the next level it has a way back to its FacilityInfo, set by
    /// GenerateBaseLevelShortcuts.
    /// </summary>
    public class FacilityLevelInfo : Parameters.BaseAndLevelInfo<FacilityInfo, FacilityLevelInfo>
    {
        public Template? Template;
        public Sprite? Sprite;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;
    }

    public class FacilityInfo : SortableType<string>
    {
        public string? LocalizationKey;
        public List<FacilityLevelInfo> LevelInfos = [];
    }

    public class RoadLevelInfo : Parameters.LevelInfo<RoadLevelInfo>
    {
        public Material? Junction;
        public Sprite? Sprite;
        public Material? Material;

        public Material? LoadMaterial() => Material;
        public Material? LoadJunction() => Junction;
        public Sprite? LoadSprite() => Sprite;
    }

    public class EntityContainerInfo : SortableType<string>
    {
        public string NameKey = "";
        public Template? Template;
        public Sprite? Sprite;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;

        /// <summary>
        /// Translated anew at each call; only the key is stored.
        /// </summary>
        public string GetLocalizedName() => Texts.Translate(NameKey);
    }
}
