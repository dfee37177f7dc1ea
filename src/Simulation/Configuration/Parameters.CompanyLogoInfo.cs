/*
 * Settings for a company's name and logo. A logo is put together from a background, an
 * illustration and a color for each of the two layers, and each choice carries an ID and a price.
 * The default IDs refer to entries of the lists by that ID. The parameters hold no images:
 * backgrounds and illustrations find theirs in ObjectParams under the same ID.
 */
using System.Collections.ObjectModel;
using Newtonsoft.Json;
using Simulation.Catalog;
using Simulation.Players;

namespace Simulation.Configuration;

public partial class Parameters
{
    public CompanyLogoInfo CompanyLogo = new();
    public int CompanyNameMaxLenght;
    public int CompanyNameMinLenght;
    public bool RequireName;
    public int NameGeneratorRerollCostHC;

    /// <summary>The parts that a company's logo can be made of, and those that a new player gets.</summary>
    public class CompanyLogoInfo
    {
        public List<ColorInfo> BackgroundColors = [];
        public List<Background> Backgrounds = [];
        public string DefaultBackgroundColorID = "";
        public string DefaultBackgroundID = "";
        public string DefaultForegroundColorID = "";
        public string DefaultIllustrationID = "";
        public List<ColorInfo> ForegroundColors = [];
        public List<Illustration> Illustrations = [];

        public class ColorInfo
        {
            [JsonConverter(typeof(HtmlColorConverter))] public Color Color;
            public string ID = "";
            public Price Price;

            /// <summary>
            /// Allows lookup by ID while keeping the order of the list. Adding a second item with
            /// the same ID throws.
            /// </summary>
            public class KeyedCollection : KeyedCollection<string, ColorInfo>
            {
                protected override string GetKeyForItem(ColorInfo item) => item.ID;
            }
        }

        public class Background
        {
            public string ID = "";
            public Price Price;

            /// <summary>
            /// Searched on every read, and null when no sprite has this ID. It is left out of the
            /// JSON because it follows from ID.
            /// </summary>
            [JsonIgnore] public ObjectParams.IDSprite? ObjectParam => ObjectParams.Current.CompanyLogoBackgrounds.Find(look => look.ID == ID);

            public class KeyedCollection : KeyedCollection<string, Background>
            {
                protected override string GetKeyForItem(Background item) => item.ID;
            }
        }

        public class Illustration
        {
            public string ID = "";
            public Price Price;

            [JsonIgnore] public ObjectParams.IDSprite? ObjectParam => ObjectParams.Current.CompanyLogoIllustrations.Find(look => look.ID == ID);

            public class KeyedCollection : KeyedCollection<string, Illustration>
            {
                protected override string GetKeyForItem(Illustration item) => item.ID;
            }
        }
    }
}
