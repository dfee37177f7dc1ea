using Engine.Interface;

namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <summary>Gives a text the letters of the current language, if that has letters of its own.</summary>
    public static void UpdateLanguageFont(Label text)
    {
        if (FontLanguageManager.Instance is not { Enabled: true } fonts) return;

        var language = Texts.Language.GetHashCode(StringComparison.Ordinal);
        var material = fonts.GetMatchingPair(text, language);
        var font = fonts.GetLanguageFont(language);
        // letters and material belong together
        if (material is null || font is null) return;
        if (text.Font != font) text.Font = font;
        if (text.Material != material) text.Material = material;
    }

    public static void UpdateLanguageFont(TextField inputField) => UpdateLanguageFont(inputField.Label);
}
