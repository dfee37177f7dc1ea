using Simulation.Configuration;

namespace Simulation.Catalog;

/// <summary>The way to all pictures, surfaces and designs that code asks for by a key.</summary>
public class AssetManager
{
    public const string AssetName = "AssetManager";

    public GraphicAssetManager Graphic = new();
    public ResourceAssetManager Resource = new();

    /// <summary>Read when first asked for.</summary>
    public static AssetManager Instance
    {
        get => field ??= Load();
        set;
    }

    private static AssetManager Load()
    {
        var assets = DataFile.Read<AssetManager>(AssetName);
        assets.Graphic.Buildables = DataFile.Read<BuildableAssets>(BuildableAssets.AssetName);
        return assets;
    }
}
