using Server.Worlds;

namespace Server.Tests.Saves;

/// <summary>
/// Five hours of play, as the first version of the game has saved them. Every later one must load that with nothing missing, so
/// the file is never written anew.
/// </summary>
public static class FirstVersionSave
{
    public const string ID = "205EWYU9";
    public const long Coins = 38_924;

    public static readonly Timestamp Saved = new(1_900_017_416_000);

    public static string Text { get; } = new StreamReader(typeof(FirstVersionSave).Assembly.GetManifestResourceStream("first-version-save.json")!).ReadToEnd();

    /// <summary>The same company under another name, and of another owner.</summary>
    public static string As(string id, string installation = SampleCompany.Installation) =>
        Text.Replace(ID, id, StringComparison.Ordinal)
            .Replace(Admission.Hash(SampleCompany.Installation), Admission.Hash(installation), StringComparison.Ordinal);
}
