namespace Client.Tutorial.Modules;

public sealed class TBundle
{
    /// <summary>In the order in which they are considered.</summary>
    public TBundleElement[] Modules = [];
}
