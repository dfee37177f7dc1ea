/*
 * Pairs a tutorial group with its bundle, which may be missing.
 */
using Client.Tutorial.Modules;

namespace Client.Spare;

public sealed class TBundleGroup
{
    public TutorialBundleGroup Group;
    public TutorialBundleAsset? Bundle;

    public enum TutorialBundleGroup { Group00, Group01, Group02 }
}
