/*
 * Looks its text up anew on each read, so a language change shows.
 */
namespace Simulation.Localization;

public static partial class LocalizedTerms
{
    public static class Bundle
    {
        public static string GARAGE_SPACE_INCREASED_TO_PARAMS_0 => Texts.Translate("Bundle/GARAGE_SPACE_INCREASED_TO_PARAMS_0");
    }
}
