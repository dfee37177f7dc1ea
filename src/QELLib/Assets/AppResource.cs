namespace QELLib.Assets;

/// <summary>Names an asset that is loaded when somebody asks for it.</summary>
public class AppResource
{
    /// <summary>Helps a developer to find a lost asset.</summary>
    public string? Guid;
    public string? Path;
}
