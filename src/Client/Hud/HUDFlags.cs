namespace Client.Hud;

/// <summary>What stands around the map while no screen is open. The parts get names of their own when they are built.</summary>
[Flags]
public enum HUDFlags
{
    None = 0,
    All = (1 << 20) - 1,
}
