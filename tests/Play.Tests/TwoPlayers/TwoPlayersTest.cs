using Simulation.Alliances;

namespace Play.Tests.TwoPlayers;

/// <summary>
/// Two real games on one server, which take turns. A step is a line of a script, or only the thing to click; each row of steps begins
/// and ends on the map.
/// </summary>
public abstract class TwoPlayersTest : PlayedTest
{
    protected const string HostName = Client.Samples.GrownCompany.Name, AllianceName = "Night Shift";
    protected const string Confirm = "General/CONFIRM_PURCHASE_TITLE", Escape = "press Escape", MembersTab = "Tabs[3]";

    protected static readonly string[] BuildOffice =
        ["AllianceIcon", "UIGameShop > Alliance/ALLIANCE_OFFICE", "@545,670", "UIPlacementPanel > ConfirmButton", Escape];

    protected static readonly string[] Join = InPanel("Alliance/TAB_SEARCH", AllianceName, "Alliance/JOIN_TEXT");

    /// <summary>The rules come first, and then the request of a simulated company.</summary>
    protected static readonly string[] EnterChat =
        ["ChatIcon", "General/UNDERSTAND_TEXT", "UIChatPanel > CloseKey", "ChatIcon", "General/DECLINE_TEXT"];

    private Other _other;

    protected Pilot Pilot { get; private set; } = null!;
    protected Guest Guest { get; private set; } = null!;

    /// <summary>As the host knows it.</summary>
    protected static AllianceData Own => AllianceData.Client!;

    protected static string[] InPanel(params string[] steps) => ["AllianceIcon", .. steps, "UIAlliancesPanel > CloseKey"];
    protected static string[] InChat(params string[] steps) => ["ChatIcon", .. steps, "UIChatPanel > CloseKey"];
    protected static string[] Write(string line) => ["Chat/WRITE", "play 3", $"type {line}", "press Enter", "Chat/WRITE"];

    protected static string[] Found(bool isByApplication) => InPanel(
    [
        "AllianceNameInputField", $"type {AllianceName}", "AllianceDescInputField", "type We drive at night",
        "TagsElement", "Parameters/TAG_CHATTY", "Parameters/TAG_QUIET", "Parameters/TAG_HELPFUL", "Alliance/SELECT_TEXT",
        "LanguageInputField", "English", "Alliance/SELECT_TEXT", "LocationInputField", "Europe", "Alliance/SELECT_TEXT",
        .. isByApplication ? ["UIAlliancesCreateAndEdit > EnlistmentMode > Back"] : Array.Empty<string>(),
        "UIAlliancesCreateAndEdit > ConfirmButton", "sees Alliance/DONATE_TO_ALLIANCE_TEXT",
    ]);

    /// <summary>On the page of the members.</summary>
    protected static string[] Decide(string member, string deed) =>
        [$"UIAlliancesMembers > {member}", $"UIAlliancesContextMenu > {deed}", "UIAlliancesMemberActions > ConfirmButton"];

    protected void Meet(Other other, PilotOptions? options = null)
    {
        _other = other;
        Pilot = Start(options ?? new() { Company = 20 });
        Guest = Pilot.Invite(company: 15);
    }

    /// <summary>The other one stays where he is.</summary>
    /// <returns>Everything that the steps have read.</returns>
    protected string AtHost(params string[] steps)
    {
        var read = "";
        new Script(Pilot, text => read += text + '\n').Run(ToScript(steps));
        return read;
    }

    /// <inheritdoc cref="AtHost"/>
    protected string AtGuest(params string[] steps) => Guest.Do(ToScript(steps));

    protected void HostDoes(params string[] steps) => HostDoes(() => AtHost(steps));

    /// <summary>The guest is away meanwhile, if that is what is being played.</summary>
    protected void HostDoes(Action deed) => Play(deed, leave: () => Guest.Do("close"), comeBack: () => Guest.Do("open"));

    /// <summary>The host is away meanwhile, if that is what is being played.</summary>
    protected void GuestDoes(params string[] steps) => Play(() => AtGuest(steps), Pilot.Close, Pilot.Open);

    private static string ToScript(string[] steps) => string.Join('\n', steps.Select(step => char.IsLower(step[0]) ? step : $"click {step}"));

    private void Play(Action deed, Action leave, Action comeBack)
    {
        if (_other != Other.Online) leave();
        if (_other == Other.OfflineOverARestart) Pilot.RestartServer();
        deed();
        if (_other == Other.OfflineOverARestart) Pilot.RestartServer();
        if (_other != Other.Online) comeBack();
    }
}
