namespace Client.Alliances;

public sealed partial class UIAlliancesPanel
{
    /// <summary>Shell: opens on the page of the projects, the third tab.</summary>
    public void ShowProjects() => Show();
}
