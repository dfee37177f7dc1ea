/*
 * Tells bundles of modules apart; a bundle whose type isn't set has None.
 */
namespace Client.Tutorial.Modules;

public enum TutorialBundleType { None, Normal, Shorted, NoTutorial, MinimalTutorial, OldTutorial, ShortedFF, ShortedSkip }
