/*
 * Gives the texts of the "Event" category as properties that call Texts.Translate on every read
 * and store nothing, so a label read again after a language change gets the new text. The string
 * passed is the key in the text files: renaming it on one side only makes the property return an
 * empty text and logs an error, once per term until the texts are reloaded.
 */
namespace Simulation.Localization;

public static partial class LocalizedTerms
{
    public static class Event
    {
        /// <summary>
        /// Comes back with its placeholders unfilled; the caller passes it through string.Format
        /// with the values in the order of the numbers.
        /// </summary>
        public static string COINS_DESC_PARAMS_0_1 => Texts.Translate("Event/COINS_DESC_PARAMS_0_1");
        public static string COMPETITION_DESC => Texts.Translate("Event/COMPETITION_DESC");
        public static string EVENT_FINISHED_TEXT => Texts.Translate("Event/EVENT_FINISHED_TEXT");
        public static string EVENT_INFO_1 => Texts.Translate("Event/EVENT_INFO_1");
        public static string EVENT_INFO_2 => Texts.Translate("Event/EVENT_INFO_2");
        public static string EVENT_INFO_3 => Texts.Translate("Event/EVENT_INFO_3");
        public static string EVENT_INFO_4 => Texts.Translate("Event/EVENT_INFO_4");
        /// <summary>
        /// Both PARAM and PARAMS occur before a single number in this class; the spelling is part
        /// of the key, so evening it out here alone would lose the text.
        /// </summary>
        public static string EVENT_TICKETS_AD_DESC_1_PARAM_0 => Texts.Translate("Event/EVENT_TICKETS_AD_DESC_1_PARAM_0");
        public static string EVENT_TICKETS_AD_DESC_2_PARAM_0 => Texts.Translate("Event/EVENT_TICKETS_AD_DESC_2_PARAM_0");
        public static string EVENT_TICKETS_AD_NAME => Texts.Translate("Event/EVENT_TICKETS_AD_NAME");
        public static string EVENT_TICKETS_NAME => Texts.Translate("Event/EVENT_TICKETS_NAME");
        public static string EVENT_TICKETS_PURCHASE_DESC_1_PARAMS_0_1 => Texts.Translate("Event/EVENT_TICKETS_PURCHASE_DESC_1_PARAMS_0_1");
        public static string EVENT_TICKETS_PURCHASE_DESC_2_PARAMS_0 => Texts.Translate("Event/EVENT_TICKETS_PURCHASE_DESC_2_PARAMS_0");
        public static string EVENT_TICKETS_PURCHASE_NAME => Texts.Translate("Event/EVENT_TICKETS_PURCHASE_NAME");
        public static string FUEL_DESC_PARAMS_0_1 => Texts.Translate("Event/FUEL_DESC_PARAMS_0_1");
        public static string INFORMATION_TEXT => Texts.Translate("Event/INFORMATION_TEXT");
        public static string LEVELS_FROM_PARAMS_0_1 => Texts.Translate("Event/LEVELS_FROM_PARAMS_0_1");
        public static string NEW_EVENT_TEXT => Texts.Translate("Event/NEW_EVENT_TEXT");
        public static string NOTES_DESC_PARAMS_0_1 => Texts.Translate("Event/NOTES_DESC_PARAMS_0_1");
        public static string RANKING_TOP_PARAM_0 => Texts.Translate("Event/RANKING_TOP_PARAM_0");
        public static string SOLO_DESC => Texts.Translate("Event/SOLO_DESC");
    }
}
