/*
 * Locates a picture that is loaded on demand; ResourceAssetManager hands Path alone to
 * Resources.Load.
 */
namespace Simulation.Catalog;

public class ResourceAsset
{
    public string Path = "";
    public string FileExtension = "";
}
