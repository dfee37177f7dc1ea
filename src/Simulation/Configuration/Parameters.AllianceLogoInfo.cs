/*
 * Lists what an alliance's logo can be put together from: colors, frames and illustrations, each
 * with an ID and a price. Frames and illustrations find their sprites in ObjectParams by that same
 * ID, so both sets of data must agree on it. Each kind also has a keyed collection for lookup by
 * ID.
 */
using System.Collections.ObjectModel;
using Newtonsoft.Json;
using Simulation.Alliances;
using Simulation.Catalog;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>The parts that an alliance's logo can be made of.</summary>
    public class AllianceLogoInfo
    {
        public List<ColorInfo> BackgroundColors = [];
        public List<ColorInfo> ForegroundColors = [];
        public List<Frame> Frames = [];
        public List<Illustration> Illustrations = [];

        public class ColorInfo
        {
            [JsonConverter(typeof(HtmlColorConverter))] public Color Color;
            public string ID = "";
            public AlliancePrice Price;

            /// <summary>
            /// An item is filed under the ID it has when added, and a second item with the same ID
            /// is refused with an exception.
            /// </summary>
            public class KeyedCollection : KeyedCollection<string, ColorInfo>
            {
                protected override string GetKeyForItem(ColorInfo item) => item.ID;
            }
        }

        public class Frame
        {
            public string ID = "";
            public AlliancePrice Price;

            /// <summary>
            /// Searched anew at each read, so it follows ObjectParams.Current; null when no look
            /// has this ID.
            /// </summary>
            [JsonIgnore] public ObjectParams.IDBackgroundForegroundSprites? ObjectParam => ObjectParams.Current.AllianceLogoFrames.Find(look => look.ID == ID);

            public class KeyedCollection : KeyedCollection<string, Frame>
            {
                protected override string GetKeyForItem(Frame item) => item.ID;
            }
        }

        public class Illustration
        {
            public string ID = "";
            public AlliancePrice Price;

            [JsonIgnore] public ObjectParams.IDSprite? ObjectParam => ObjectParams.Current.AllianceLogoIllustrations.Find(look => look.ID == ID);

            public class KeyedCollection : KeyedCollection<string, Illustration>
            {
                protected override string GetKeyForItem(Illustration item) => item.ID;
            }
        }
    }
}
