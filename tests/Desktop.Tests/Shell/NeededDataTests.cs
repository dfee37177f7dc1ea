/*
 * Checks that NeededData finds no gap in the real assets and otherwise names the file that is
 * absent or damaged. The faulty cases wrap the real asset folder and change a single path.
 */
using Desktop.Shell;
using Engine.Storage;

namespace Desktop.Tests.Shell;

public class NeededDataTests
{
    [Test]
    public void TheGameComesWithAllThatItNeeds() => Assert.That(NeededData.FindGap(AssetFolder.Find()), Is.Null);

    [Test]
    public void WithoutTheFolderTheFirstFileIsNamed() => Assert.That(NeededData.FindGap(null), Does.Contain("assets/data/Parameters.json"));

    [TestCase("settings/AssetManager")]
    [TestCase("data/Bootstrap_Main_singleplayer_sandbox")]
    public void ALostFileIsNamed(string lost) => Assert.That(NeededData.FindGap(new AssetsWithout(lost)), Does.Contain($"assets/{lost}.json"));

    /// <summary>
    /// A lone opening brace is a file that exists but can't be parsed, which must be told apart
    /// from a lost one.
    /// </summary>
    [Test]
    public void ATruncatedFileIsNamed() =>
        Assert.That(NeededData.FindGap(new AssetsWithout("data/Parameters", rest: new("Parameters", [(byte)'{']))), Does.Contain("Parameters.json is damaged"));

    /// <summary>
    /// Answers the lost path with rest, where null means absent, and passes every other path on.
    /// </summary>
    private sealed class AssetsWithout(string lost, TextAsset? rest = null) : IResourceSource
    {
        public object? Load(string path, Type type) => path == lost ? rest : AssetFolder.Find()!.Load(path, type);
    }
}
