/*
 * Ties a language's name to its fonts, materials and number format; Hash and LangCode are derived
 * from Language on first read.
 */
using Newtonsoft.Json;

namespace Simulation.Localization;

public partial class FontLanguageManager
{
    public class LanguageInfo
    {
        public string Language = "";
        public FontAssetResource FontResource = new();
        public MaterialResource MaterialResourcesRegular = new();
        public MaterialResource MaterialResourcesEffect = new();
        public FormattingSettings Formatting = new();

        private int? _hash;

        /// <summary>
        /// String hashes differ between runs, so this one stays out of the JSON.
        /// </summary>
        [JsonIgnore] public int Hash => _hash ??= Language.GetHashCode(StringComparison.Ordinal);
        [JsonIgnore] public string LangCode => field ??= Texts.GetCode(Language);
    }
}
