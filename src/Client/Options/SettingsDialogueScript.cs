using Client.Interface.Dialogs;

namespace Client.Options;

/// <summary>Shell: the settings.</summary>
public sealed partial class SettingsDialogueScript : UIDialog<SettingsDialogueScript>
{
    public bool IsOpen => false;
}
