namespace Client.Hud;

public sealed partial class HUDDisplayInfo
{
    /// <summary>The arrangement that a part takes while it is shown.</summary>
    public enum State { Undefined, Shown, ShownAlt, Hidden, Compact, Alliance }
}
