namespace Client.Widgets;

/// <summary>Signs that mean the same on every screen.</summary>
public static class Signs
{
    /// <summary>An open catalogue: there is something extra for a look at one of its pages.</summary>
    public const string Extra = "BookOpenPageVariant";
}
