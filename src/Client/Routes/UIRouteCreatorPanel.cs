namespace Client.Routes;

/// <summary>Where routes are made and vehicles put on them. Not there yet.</summary>
public sealed class UIRouteCreatorPanel : SceneSingleton<UIRouteCreatorPanel>
{
    /// <summary>Opens with the route of a vehicle instead of the garage.</summary>
    public bool DisplayRoute { get; set; }

    public bool IsVisible => false;

    public void ResetData() { }
    public void Show(bool visualize) { }
    public void Hide(Action onHide) { }
}
