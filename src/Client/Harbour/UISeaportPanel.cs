using Client.Views.Harbour;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>Deals and ships of the seaport. Not there yet.</summary>
public sealed class UISeaportPanel : SceneSingleton<UISeaportPanel>
{
    public void Open(Seaport seaport) { }
    public void Open(Seaport seaport, ShipData ship) { }
}
