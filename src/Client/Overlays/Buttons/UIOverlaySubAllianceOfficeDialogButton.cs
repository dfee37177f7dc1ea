/*
 * Gives the alliance office's overlay its deeds: moving the office and opening the alliances
 * panel.
 */
using Client.Alliances;
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Client.Routes;
using Client.Views.Buildings;

namespace Client.Overlays.Buttons;

public sealed class UIOverlaySubAllianceOfficeDialogButton : UIOverlaySubDialogButton<UIOverlayAllianceOffice, AllianceOffice>
{
    public void MoveAllianceOffice() => Move(() => Placeable.AllianceOfficeRelocate(View.Data));

    public void OpenAlliancesPanel()
    {
        // Steps back from the route creator before the panel appears.
        UIRouteCreatorPanel.Current?.NavigateBack();
        UIAlliancesPanel.Current?.Show();
    }
}
