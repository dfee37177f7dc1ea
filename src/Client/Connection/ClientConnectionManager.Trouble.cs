using Client.PanelKit;
using Client.Startup;
using Engine.Application;
using Engine.Running;
using Simulation.Localization;
using Simulation.Protocol;

namespace Client.Connection;

/// <summary>When something keeps the player from his company, he reads what it is and where.</summary>
public sealed partial class ClientConnectionManager
{
    private const float LongestLoginPause = 30;

    private readonly HashSet<TroubleKind> _warnings = [];
    private int _failedLogins;

    /// <summary>The server has ended for this game's sake, which it should need to do only once.</summary>
    private bool _hasMadeWay;

    /// <summary>Nothing connects, and a message says why.</summary>
    public bool HasExplained { get; private set; }

    /// <summary>Without a named server only that of the player's own data folder will do.</summary>
    private static bool IsServerMissing => App.Server is null && LocalServer.Port is null;

    /// <summary>The play goes on all the same, so once is enough.</summary>
    public void Warn(ServerTrouble trouble)
    {
        if (_warnings.Add(trouble.Kind)) Show(trouble, LocalizedTerms.General.OK_TEXT, action: null);
    }

    /// <summary>Both copies of the identifiers are gone, so the company that begins now is not the player's old one.</summary>
    internal static void WarnOfLostKey(string brokenFile) => Show("Trouble/LOST_KEY", brokenFile, LocalizedTerms.General.OK_TEXT, action: null);

    private static void Show(ServerTrouble trouble, string buttonText, Action? action)
    {
        var term = trouble.Kind switch
        {
            TroubleKind.UnreadableSave => "Trouble/UNREADABLE_SAVE",
            TroubleKind.Unsaved => "Trouble/UNSAVED",
            TroubleKind.FolderRefuses => "Trouble/FOLDER_REFUSES",
            TroubleKind.FolderInUse => "Trouble/FOLDER_IN_USE",
            TroubleKind.DamagedData => "Trouble/DAMAGED_DATA",
            TroubleKind.NoRoom => "Trouble/NO_ROOM",
            TroubleKind.LostSociety => "Trouble/LOST_SOCIETY",
            TroubleKind.OlderServer when App.Server is not null => "Trouble/OLDER_SERVER",
            TroubleKind.OtherBuild when App.Server is not null => "Trouble/OTHER_BUILD",
            TroubleKind.OlderServer or TroubleKind.OtherBuild or TroubleKind.MakesWay => "Trouble/OTHER_WINDOW",
            _ => "Trouble/NO_SERVER",
        };
        // Troubles that hardly ever happen have no words of their own, so the server's stand there.
        var place = trouble.Kind is TroubleKind.PortInUse or TroubleKind.NoInstallation ? $"{trouble}" : trouble.Place;
        Show(term, place, buttonText, action);
    }

    private static void Show(string term, string place, string buttonText, Action? action) => UIManagerClientBackend.Instance?.ShowMessage(
        term, Texts.Translate(term + "_TITLE"), $"{Texts.Translate(term)}\n\n{place}".TrimEnd(), buttonText, isCloseable: false, closeOnClick: true, action);

    private void Explain(ServerTrouble trouble)
    {
        BeginExplanation();
        Show(trouble, LocalizedTerms.General.TRY_AGAIN_TEXT, ConnectSepionHub);
    }

    /// <summary>The connection is not to blame.</summary>
    private void BeginExplanation()
    {
        HasExplained = true;
        UIManagerClientBackend.Instance?.ShowConnectionLost(false);
        QelLibUIManager.Preset.Hide_CharacterPanel_NetworkError();
    }

    /// <summary>The first time the hub is asked at once: that is how a player finds a company that has moved.</summary>
    private IEnumerator<Wait?> RetryLoginRoutine()
    {
        if (_failedLogins++ > 0) yield return Wait.RealSeconds(Math.Min((_failedLogins - 1) * RetrySeconds, LongestLoginPause));
        ConnectSepionHub();
    }
}
