namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <summary>What the debug console shows in place of texts.</summary>
    public enum TranslationMode { Normal, Key, TextAndKey }
}
