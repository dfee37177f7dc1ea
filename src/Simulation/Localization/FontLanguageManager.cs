using Engine.Interface;
using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Configuration;

namespace Simulation.Localization;

/// <summary>The typeface of each language, and how it writes big numbers.</summary>
public partial class FontLanguageManager
{
    public const string AssetName = "FontLanguageManager";

    private static FontLanguageManager? _instance;
    private static bool _isLoaded;

    public List<LanguageInfo> LanguageInfos = [];

    /// <summary>Without any language, all texts keep the font that they have.</summary>
    [JsonIgnore] public bool Enabled { get; set; }

    /// <summary>The table of the fonts; none when the game has no such file.</summary>
    public static FontLanguageManager? Instance
    {
        get
        {
            if (_isLoaded) return _instance;
            _isLoaded = true;
            if (ResourcesHelper.LoadAssetString(AssetName) is not null) _instance = DataFile.Read<FontLanguageManager>(AssetName);
            _instance?.Init();
            return _instance;
        }
    }

    public static FormattingSettings GetFormattingSettings(string code) => GetFormattingSettings(Instance, code);

    public static FormattingSettings GetFormattingSettings(FontLanguageManager? instance, string code) =>
        instance?.LanguageInfos.Find(info => info.LangCode == code)?.Formatting ?? FormattingSettings.Default;

    public void Init() => Enabled = LanguageInfos.Count > 0;

    public Font? GetLanguageFont(int langHash) => TryGetLanguageInfo(langHash, out var info) ? info!.FontResource.Resource : null;

    public bool TryGetLanguageInfo(int sourceLangHash, out LanguageInfo? info)
    {
        info = LanguageInfos.Find(language => language.Hash == sourceLangHash);
        return info is not null;
    }

    /// <summary>Texts with an outline get the outlined letters of the language.</summary>
    public Material? GetMatchingMaterial(Material? sourceMat, int langHash)
    {
        if (sourceMat is null || !TryGetLanguageInfo(langHash, out var info)) return null;
        return (sourceMat.Name.Contains("outline", StringComparison.Ordinal) ? info!.MaterialResourcesEffect : info!.MaterialResourcesRegular).Resource;
    }

    public Material? GetMatchingPair(Label text, int langHash) => GetMatchingMaterial(text.Material, langHash);
}
