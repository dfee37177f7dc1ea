namespace Simulation.Catalog.Designs;

/// <summary>The round keys at the edge of the screen.</summary>
public enum HUDIconButtons
{
    None,
    Garage,
    Routes,
    Inventory,
    Shop,
    Build,
    Chat,
    Feedback,
    FastForward,
    Leaderboard,
    DailyRewards,
    Settings,
    DoubleCash,
    StarterBundle,
    ThemedBundle,
    RegularBundle,
}
