/*
 * Holds a character, the pose to show it in and a text, without computing anything.
 */
using Simulation.Catalog;

namespace Client.Interface.PanelKit;

public sealed class QelLibUITutorialBoxDialogParam
{
    public Character Character;
    public CharacterPose CharacterPosition = CharacterPose.Basic;

    /// <summary>A term.</summary>
    public string Text = "";
}
