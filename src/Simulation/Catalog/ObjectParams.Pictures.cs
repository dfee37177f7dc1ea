using Engine.Pictures;
using Newtonsoft.Json;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    public class IconBackground
    {
        public Sprite? Icon;
        public Sprite? Background;
    }

    public class IDSprite : SortableID<string>
    {
        public Sprite? Sprite;

        public Sprite? LoadSprite() => Sprite;
    }

    public class IDBackgroundForegroundSprites : SortableID<string>
    {
        public Sprite? Background;
        public Sprite? Foreground;
    }

    public class TypeAndSprite : SortableType<string>
    {
        public Sprite? Sprite;

        public Sprite? LoadSprite() => Sprite;
    }

    public class TypeSpriteGradient : SortableType<string>
    {
        public Sprite? Sprite;
        public TextGradient Gradient;
    }

    public class TypeAndTemplate : SortableType<string>
    {
        public Template? Template;

        public Template? LoadTemplate() => Template;
    }

    public class NameAndTemplate
    {
        public string Name = "";
        public Template? Template;
    }

    /// <summary>A picture that is only loaded when somebody asks for it.</summary>
    public class TypeAndSpriteResource : SortableType<string>
    {
        public SpriteResource? SpriteResource;
    }

    /// <summary>A template that is only built when somebody asks for it.</summary>
    public class TypeAndTemplateResource : SortableType<string>
    {
        public SceneObjectResource? TemplateResource;
    }

    /// <summary>The name of a language as a picture, for letters that no font has.</summary>
    public class LanguageAndSprites : SortableType<string>
    {
        public Sprite? NameSprite;
    }

    public class TabData : SortableType<string>
    {
        public Sprite? Icon;
        public Sprite? TabBackground;
        public Sprite? ButtonBackground;
        public string LocalizationKey = "";
    }

    /// <summary>The pictures of a resource: a few coins, a pile, a chest.</summary>
    public class ResourceSprite : SortableType<string>
    {
        public Sprite? DefaultSprite;
        public Sprite? Illustration;

        /// <summary>Pictures by rising value.</summary>
        public List<ValuedSprite> ValuedSprites = [];
    }

    public class ValuedSprite : SortableType<string>
    {
        public int Value;
        public Sprite? Sprite;

        /// <summary>Where the picture lies in its frame.</summary>
        public Vector2 AnchorMin = Vector2.Zero;
        public Vector2 AnchorMax = Vector2.One;

        public Sprite? LoadSprite() => Sprite;
    }

    public class ColorKeyValue
    {
        public string Key = "";
        [JsonConverter(typeof(CatalogColorConverter))] public Color Color = Color.White;
    }
}
