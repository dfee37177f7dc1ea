using Client.Interface.Dialogs;

namespace Client.Routes;

/// <summary>Shell: the list of all routes.</summary>
public sealed partial class UIRoutesPanel : UIDialog<UIRoutesPanel>
{
    public int GetBadgeCount() => 0;
    public void Refresh(bool force = false) { }
    public void UpdateOnReroll() { }
}
