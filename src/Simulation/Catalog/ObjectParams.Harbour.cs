/*
 * Holds the looks of ships, the seaport and trade cities. Ships and the seaport keep a list of
 * level records, which GenerateShortcuts numbers and links when the catalog is loaded. Names are
 * stored as keys and turned into text on request.
 */
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    public class ShipInfo : SortableType<string>
    {
        public Sprite? IconBackground;
        public string? LocalizationNameKey;
        public string? LocalizationDescKey;
        public string? LocalizationCargoInfoKey;
        public List<ShipLevelInfo> LevelInfos = [];
    }

    public class ShipLevelInfo : Parameters.BaseAndLevelInfo<ShipInfo, ShipLevelInfo>
    {
        public Template? Template;
        public Sprite? Sprite;
        public Sprite? SpriteSideview;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;
    }

    public class SeaportInfo : SortableType<string>
    {
        public List<SeaportLevelInfo> LevelInfos = [];

        /// <summary>
        /// Shows the first level's picture whatever level the seaport has reached, and throws if
        /// there are no levels.
        /// </summary>
        public Sprite? GetSprite() => LevelInfos[0].Sprite;
        public string GetLocalizedName() => LocalizedTerms.General.SEAPORT_NAME;
    }

    /// <summary>
    /// The base type offers a way back to SeaportInfo, but GenerateShortcuts links these levels
    /// only to each other, so don't count on it as with ShipLevelInfo.
    /// </summary>
    public class SeaportLevelInfo : Parameters.BaseAndLevelInfo<SeaportInfo, SeaportLevelInfo>
    {
        public Template? Template;
        public Sprite? Sprite;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;
    }

    public class TradeCityInfo : SortableType<string>
    {
        public Sprite? Icon;
        public string NameKey = "";

        public string GetLocalizedName() => Texts.Translate(NameKey);
    }
}
