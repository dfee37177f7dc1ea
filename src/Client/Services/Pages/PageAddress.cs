namespace Client.Services.Pages;

/// <summary>The game's own pages, as <c>App.OpenAddress</c> takes them.</summary>
public static class PageAddress
{
    /// <summary>Also the terms, and what a subscription is.</summary>
    public const string Privacy = Root + "privacy";

    public const string Help = Root + "help";
    public const string Community = Root + "community";

    /// <summary>Stands for the makers' site and the store's page.</summary>
    public const string About = Root + "about";

    private const string Root = "velora://page/";
}
