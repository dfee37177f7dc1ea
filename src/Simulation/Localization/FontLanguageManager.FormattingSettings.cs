/*
 * Says how one language shortens big numbers, for LocalizationHelper to read.
 */
namespace Simulation.Localization;

public partial class FontLanguageManager
{
    public class FormattingSettings
    {
        /// <summary>
        /// A shared instance for languages without an entry; its formats stay None, so numbers are
        /// written out.
        /// </summary>
        public static readonly FormattingSettings Default = new();

        /// <summary>Numbers from 10 to this power on are shortened.</summary>
        public int StartBigFactor;
        public bool IsArabic;
        public LocalizationHelper.ArabicNumberFormat BigNumberFormatArabic;
        public LocalizationHelper.AsianNumberFormat BigNumberFormatAsian;
    }
}
