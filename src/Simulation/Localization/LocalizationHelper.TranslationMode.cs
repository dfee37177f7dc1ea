namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <summary>The debug console's choice of what is shown in place of texts.</summary>
    public enum TranslationMode { Normal, Key, TextAndKey }
}
