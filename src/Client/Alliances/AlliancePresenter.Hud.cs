using Client.Hud;

namespace Client.Alliances;

internal sealed partial class AlliancePresenter
{
    public void OfficeBuilt() => ResourceUIHandler.Current?.AllianceIcon.Initialize();
}
