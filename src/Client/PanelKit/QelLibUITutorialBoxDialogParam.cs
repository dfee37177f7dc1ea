/*
 * Carries who speaks, in which pose, and the term for the words.
 */
using Simulation.Catalog;

namespace Client.PanelKit;

public sealed class QelLibUITutorialBoxDialogParam
{
    public Character Character;
    public CharacterPose CharacterPosition = CharacterPose.Basic;

    /// <summary>A term.</summary>
    public string Text = "";
}
