using Client.Interface.Dialogs;

namespace Client.Alliances;

/// <summary>Shell: the player's alliance, or the search for one.</summary>
public sealed partial class UIAlliancesPanel : UIDialog<UIAlliancesPanel>;
