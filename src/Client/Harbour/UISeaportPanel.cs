using Client.Views.Harbour;

namespace Client.Harbour;

/// <summary>Deals and ships of the seaport. Not there yet.</summary>
public sealed class UISeaportPanel : SceneSingleton<UISeaportPanel>
{
    public void Open(Seaport seaport) { }
}
