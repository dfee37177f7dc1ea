namespace Simulation.Protocol;

/// <summary>
/// What is wrong at a server, and where. It travels as one plain sentence, in the hub's answer or on the server's output:
/// anybody can read that, and the game knows it again and says it in the player's language.
/// </summary>
/// <param name="Kind">The kind of trouble.</param>
/// <param name="Place">The file, folder or port; empty where there is none.</param>
public sealed record ServerTrouble(TroubleKind Kind, string Place = "")
{
    /// <summary>The server's word when <see cref="TroubleKind.Unsaved"/> is over.</summary>
    public const string SavedAgain = "Everything is saved again.";

    /// <summary>An empty file in the server's folder, for as long as that sentence holds.</summary>
    public const string UnsavedNote = "unsaved";

    private static readonly Dictionary<TroubleKind, string> Beginnings = new()
    {
        [TroubleKind.UnreadableSave] = "The company's save can't be read and is left as it is: ",
        [TroubleKind.Unsaved] = "The latest play is not saved yet, because nothing can be written to ",
        [TroubleKind.FolderRefuses] = "The server can't start, because nothing can be written to ",
        [TroubleKind.FolderInUse] = "Another server uses ",
        [TroubleKind.DamagedData] = "A file of the game is missing or damaged: ",
        [TroubleKind.PortInUse] = "The server can't listen at ",
        [TroubleKind.NoRoom] = "This server takes no more new companies at the moment.",
        [TroubleKind.NoInstallation] = "A game that doesn't name its installation can't have a company.",
        [TroubleKind.NoServer] = "The server doesn't start: ",
        [TroubleKind.LostSociety] = "Alliances, friends and the chat begin anew, because their file can't be read and was set aside: ",
        [TroubleKind.OlderServer] = "This server is older than your game.",
        [TroubleKind.OtherBuild] = "This server is of another build than your game.",
        [TroubleKind.MakesWay] = "This server ends, so that your game can start its own.",
    };

    /// <summary>Gives none for any other sentence.</summary>
    public static ServerTrouble? Read(string sentence)
    {
        foreach (var (kind, beginning) in Beginnings)
            if (sentence.StartsWith(beginning, StringComparison.Ordinal)) return new(kind, sentence[beginning.Length..]);
        return null;
    }

    public override string ToString() => Beginnings[Kind] + Place;
}
