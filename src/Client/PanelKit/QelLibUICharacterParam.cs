using Client.Widgets;
using Simulation.Catalog;

namespace Client.PanelKit;

/// <summary>The words that somebody says to the player, and the answers that the player may give.</summary>
public sealed class QelLibUICharacterParam
{
    public bool AllowBackNavigation;
    public List<QelLibUIParamBase> Buttons = [];
    public Character Character;
    public CharacterPose CharacterPosition = CharacterPose.Basic;

    /// <summary>Answers the red key and a click beside the panel. It has to hide the panel itself.</summary>
    public Action? CloseDialogAction;
    public Term? Content;
    public bool DisableButtonOnClick;
    public bool EnableCloseDialogButtons;

    /// <summary>Not over the title picture, which is there to be looked at.</summary>
    public bool IsDimmed = true;
    public int PanelWidth = (int)QelLibUIWidthPanelType.Small;
    public Term? Title;
}
