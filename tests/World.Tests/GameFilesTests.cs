/*
 * Converts the world tables again in memory and compares the result with the files in the assets
 * folder, so tables changed without writing the files anew fail here.
 */
using World.Output;
using World.Tables;

namespace World.Tests;

public sealed class GameFilesTests
{
    private static readonly string Assets = GameFiles.FindAssets();

    [Test]
    public void TheGameReadsWhatTheTablesSay()
    {
        var tables = new WorldTables(name => File.ReadAllText(Path.Combine(Assets, "world", name)), new Problems());
        var files = GameFiles.Write(Converter.Read(tables));

        Assert.That(tables.Problems.Found, Is.Empty);
        // A missing file counts as stale too.
        var stale = files.Where(file => !File.Exists(Path.Combine(Assets, file.Key))
            || File.ReadAllText(Path.Combine(Assets, file.Key)) != file.Value).Select(file => file.Key);
        Assert.That(stale, Is.Empty, "write these files anew with: dotnet run --project tools/World");
    }
}
