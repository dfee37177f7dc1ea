namespace Client.Tutorial.Modules;

/// <summary>The modules that the game offers.</summary>
public sealed class TutorialBundleAsset
{
    public TutorialBundleType TutorialBundleType;
    public TBundle TutorialBundle = new();
}
