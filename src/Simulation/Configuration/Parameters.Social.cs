using Simulation.Localization;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Has no default: the file must give it.</summary>
    public ChatParameters Chat = null!;

    public QelTimespan InactiveFriendTimespan = QelTimespan.FromWeeks(4);
    public List<Language> Languages = [];
    public List<IDLocalization> Regions = [];

    /// <summary>The region of an alliance without one.</summary>
    public IDLocalization International = new();

    /// <summary>Stands in for a language or region that the lists lack.</summary>
    public IDLocalization Other = new();

    public class ChatParameters
    {
        public QelTimespan ReportCooldown;
        public int ReportPlayerRateLimitCount;
        public QelTimespan ReportPlayerRateLimitPeriod;
        public int ReportRateLimitCount;
        public QelTimespan ReportRateLimitPeriod;
        public int SendMessageCharacterLimit;
        public QelTimespan SendMessageCooldown;
        public QelTimespan SuspensionDuration;
        public int SuspensionReportCount;
        public QelTimespan SuspensionReportPeriod;
        public QelTimespan SuspensionWarningDuration;
        public int SuspensionWarningReportCount;
        public QelTimespan SuspensionWarningReportPeriod;
        public int UnlockPlayerLevel;
    }

    /// <summary>A language code or region with the term of its name.</summary>
    public class IDLocalization
    {
        public string ID = "";
        public string Localization = "";

        public string GetTranslation() => Texts.Translate(Localization);
        public IDTranslation GetIDTranslation() => new() { ID = ID, Translation = GetTranslation() };
    }

    public class Language : IDLocalization
    {
        /// <summary>Offered to alliances and chat channels.</summary>
        public bool IsGeneral;

        /// <summary>The game itself speaks it.</summary>
        public bool IsTranslation;
    }

    /// <summary>A language or region ready to be shown.</summary>
    public class IDTranslation
    {
        public string ID = "";
        public string Translation = "";

        /// <summary>Orders by character code, so that the list looks the same on every machine.</summary>
        public class TranslationComparer : IComparer<IDTranslation>
        {
            public int Compare(IDTranslation? x, IDTranslation? y) => string.CompareOrdinal(x?.Translation, y?.Translation);
        }
    }
}
