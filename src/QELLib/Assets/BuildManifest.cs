using Engine.Storage;

namespace QELLib.Assets;

/// <summary>Which build of the game this is. The build writes it into the assets; a developer's own has none.</summary>
public class BuildManifest
{
    private const string AssetName = "buildbot_buildinfo";

    private static BuildManifest? _manifest;

    public string builder = "editor";
    public int buildNumber = 18537;
    public string buildStartTime = "";
    public string scmCommitId = "none";

    public static BuildManifest Manifest => _manifest ??= Read();

    private static BuildManifest Read()
    {
        if (Resources.Load<TextAsset>(AssetName) is not { } asset) return new BuildManifest();
        var manifest = JSON.From<BuildManifest>(asset.Text);
        Resources.Unload(asset);
        return manifest ?? new BuildManifest();
    }
}
