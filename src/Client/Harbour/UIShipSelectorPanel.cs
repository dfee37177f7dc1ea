namespace Client.Harbour;

/// <summary>Where ships are bought. Not there yet.</summary>
public sealed class UIShipSelectorPanel : SceneSingleton<UIShipSelectorPanel>
{
    public bool IsVisible => false;

    public void InstantHide() { }
}
