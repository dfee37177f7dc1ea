/*
 * Names the pointers among which TutorialPointerManager.Get chooses.
 */
namespace Client.Tutorial.Pointers;

public enum TutorialPointerType { Hand, Arrow }
