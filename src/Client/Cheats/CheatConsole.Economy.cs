/*
 * Lets a tester change resources, levels, contracts, gifts, offers and alliance projects from the
 * console. The methods send events through Sender and send nothing when there is none. Some also
 * change the client's Player directly, so that the effect is there at once. Amounts come from the
 * constants, from typed text that is cleaned first, or, for ResetProgress, from stored settings.
 */
using System.Globalization;
using Engine.Interface;
using Engine.Logs;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Model;
using Simulation.Players;

namespace Client.Cheats;

// Resources, levels, contracts and gifts. Each is an ordinary event, and the server decides.
public sealed partial class CheatConsole
{
    /// <summary>
    /// ResetProgress reads its amounts under these keys. Whatever stores them must use the same
    /// ones, and renaming a key loses the amount stored under it.
    /// </summary>
    public const string PrefsLevelCheatKey = "PlayerLevelCheatAmount", PrefsFuelCheatKey = "PlayerFuelCheatAmount";
    public const string PrefsSCCheatKey = "PlayerSCCheatAmount", PrefsHCCheatKey = "PlayerHCCheatAmount";

    private const int NotesGiven = 100_000, CoinsGiven = 100_000_000, TicketsGiven = 500, TokensGiven = 1000, ForcedProject = 124;
    private const string Source = "cheats";

    /// <summary>
    /// ClaimDeveloperGift and RemoveDeveloperGift take an index into this array, 0 to 2, so its
    /// order is part of what their callers rely on.
    /// </summary>
    private static readonly Parameters.DeveloperGift[] Gifts =
        [Parameters.DeveloperGift.February2023, Parameters.DeveloperGift.June2024, Parameters.DeveloperGift.March2025];

    public TextField getResourcesInputText = null!, getSendInviteInputText = null!;
    public Label ContractAvailableCount = null!;

    /// <summary>
    /// The last argument is experience. It is 0 for the money cheats, while GiveLevels fills it and
    /// leaves the money at 0.
    /// </summary>
    public static void CheatNotes() => Sender?.PlayerCheatResources(NotesGiven, Currency.Notes, 0);
    public static void CheatCoins() => Sender?.PlayerCheatResources(CoinsGiven, Currency.Coins, 0);
    public static void CheatTickets() => Sender?.PlayerCheatResources(TicketsGiven, Currency.EventTickets, 0);
    public static void CheatTokens() => Sender?.ProcessTokens(new(TokensGiven, PlayerToken.TokenType.Voyage));

    /// <summary>The server isn't told: for seeing what happens when the ends disagree.</summary>
    public static void ClientNotes() => Player?.Notes += NotesGiven;

    public static void DropCoins() => Sender?.DropCoins();
    public static void DropNotes() => Sender?.DropNotes();
    public static void DropFuel() => Sender?.DropFuel();

    /// <param name="slot">Its index.</param>
    public static void CompleteContract(int slot) => Sender?.ContractCompleted(slot);
    public static void FailContract(int slot) => Sender?.ContractFailed(slot);

    public static void ResetSentGifts() => Sender?.ResetGiftsSent();
    public static void ResetInviteRewardClaimed() => Sender?.InviteRewardClaimed(false);
    public static void AddInviteReward() => Sender?.RewardPlayer(Source, fromPlayerID: null, "invite");
    public static void ResetOffers() => Sender?.OfferReset();
    public static void ClearAdCooldowns() => Sender?.ClearAdCooldowns();

    public static void ClaimDeveloperGift(int index)
    {
        if (Player is not { } player) return;

        var gift = Gifts[index];
        // The client's player gets the mark and the notes at once, and the event then tells the
        // server. Without a player neither happens.
        player.DeveloperGiftsClaimed[gift] = true;
        player.Notes += Parameters.DeveloperGiftNotes[gift];
        Sender?.DeveloperGiftClaimed(gift);
    }

    /// <summary>Its notes stay.</summary>
    public static void RemoveDeveloperGift(int index)
    {
        // Without a player this assignment is skipped, but the event below still goes out if there
        // is a sender.
        Player?.DeveloperGiftsClaimed[Gifts[index]] = false;
        Sender?.DeveloperGiftUnClaimed(Gifts[index]);
    }

    public static void ForceAllianceProjectID()
    {
        Log.Line("ForceAllianceProjectID cheat call");
        // Changes the client's project only if the player has one. The event is sent in either
        // case.
        Player?.AllianceProject?.ID = ForcedProject;
        Sender?.ForceProjectID(ForcedProject);
    }

    public static void AddReportToPlayer()
    {
        // The report names the player's own profile, so its effects can be seen without a second
        // player.
        if (Player is { } player) Sender?.ChatReport(new(ProfileInfoManager.Client.Get(player.ID), "Self Report"));
    }

    public static void PrintContractInfo()
    {
        if (SandboxData.Client is not { Player: { } player } world) return;

        var available = ContractManager.GetAvailable(player, world);
        // All lines go out as a single log entry, so other output can't come between them.
        string[] lines =
        [
            "-- Output contract info --",
            $"Available Count: {available.Count}",
            .. available.Select(static contract => $"Contract: {contract.Name} [{contract.ID}]"),
            $"Cooldown Count: {world.ContractCooldowns.Count}",
            .. world.ContractCooldowns.Select(static cooldown => $"{cooldown.Key}: Cooldown until - {cooldown.Value} "),
            "-- End of contract info --",
        ];
        LogNoTrace(string.Join('\n', lines));
    }

    /// <summary>Makes the coins, or else the notes, what the field says.</summary>
    public void SetResources(bool coins)
    {
        // Only digits and minus signs are kept, so "1,500 coins" reads as 1500. With nothing left,
        // nothing is sent. What remains must be a whole number within the range of int, or
        // int.Parse throws.
        var number = string.Concat(getResourcesInputText.Text.Where(static letter => char.IsAsciiDigit(letter) || letter == '-'));
        if (number.Length == 0 || Player is not { } player) return;

        long wanted = int.Parse(number, CultureInfo.InvariantCulture);
        // The event adds to what the player has, so the difference is sent. With 300 coins, a
        // wanted 1000 sends 700, and a wanted 100 sends -200.
        Sender?.PlayerCheatResources(wanted - (coins ? player.Coins : player.Notes), coins ? Currency.Coins : Currency.Notes, 0);
    }

    public void PlayerLevelUp() => GiveLevels(1);
    public void PlayerLevelUpX10() => GiveLevels(10);

    public void ResetProgress()
    {
        if (Sender is not { } sender) return;

        // The amounts go in the order level, SC, fuel, HC, which isn't the order in which the keys
        // are declared. All four are plain numbers, so the compiler wouldn't notice a swap.
        sender.PlayerResetProgressCheat(
            nameof(CheatConsole), Settings.GetInt(PrefsLevelCheatKey), Settings.GetInt(PrefsSCCheatKey), Settings.GetInt(PrefsFuelCheatKey),
            Settings.GetInt(PrefsHCCheatKey));
        Close();
    }

    public void SendInvitation()
    {
        if (getSendInviteInputText.Text.Length > 0) Sender?.InvitationReceived(ReadPlayerID(getSendInviteInputText), Source);
    }

    /// <summary>
    /// Drops spaces and separators and raises the case, so "ab-12 cd" becomes "AB12CD".
    /// GetSandboxState reads its field through this too.
    /// </summary>
    private static string ReadPlayerID(TextField field) => string.Concat(field.Text.Where(char.IsLetterOrDigit)).ToUpperInvariant();

    private void GiveLevels(int count)
    {
        if (Player is not { } player) return;

        // The entry for level 1 stands first, so skipping level - 1 entries lands on the present
        // level's own. At level 5, one level takes the fifth entry and ten take the fifth to the
        // fourteenth. Near the end of the table there are fewer entries to add up, and past it the
        // sum is 0.
        var experience = Parameters.Current.PlayerLevelInfos.Skip(player.LevelInfo.Level - 1).Take(count).Sum(static level => level.Experience);
        Sender?.PlayerCheatResources(0, Currency.Coins, experience);
        Close();
    }
}
