/*
 * Gives texts of the "UI" category, translated again on each read, so that nothing here goes stale
 * when the language changes. A caller that keeps the string has to read it again after
 * Texts.Changed.
 */
namespace Simulation.Localization;

public static partial class LocalizedTerms
{
    public static class UI
    {
        /// <summary>
        /// Returned as a bare template; its ending 01 has no underscore between the digits, and the
        /// key must keep that form.
        /// </summary>
        public static string DISCOUNT_OFF_PARAM_01 => Texts.Translate("UI/DISCOUNT_OFF_PARAM_01");
        public static string EXTRA_DRIVERS => Texts.Translate("UI/EXTRA_DRIVERS");
        public static string GARAGE_TAB_TEXT_IN_GARAGE => Texts.Translate("UI/GARAGE_TAB_TEXT_IN_GARAGE");
        public static string LANGUAGE_BUTTON_TEXT => Texts.Translate("UI/LANGUAGE_BUTTON_TEXT");
        public static string MAX_REACHED_TEXT => Texts.Translate("UI/MAX_REACHED_TEXT");
        public static string ROUTE_INFO_PANEL_SELECT_DESTINATION => Texts.Translate("UI/ROUTE_INFO_PANEL_SELECT_DESTINATION");
        public static string ROUTE_INFO_PANEL_SELECT_SOURCE => Texts.Translate("UI/ROUTE_INFO_PANEL_SELECT_SOURCE");
        public static string SETTINGS_LEADERBOARDS_TEXT => Texts.Translate("UI/SETTINGS_LEADERBOARDS_TEXT");
    }
}
