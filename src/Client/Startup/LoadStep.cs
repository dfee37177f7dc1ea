namespace Client.Startup;

/// <summary>The moments of a load at which features get ready, in their order.</summary>
public enum LoadStep
{
    /// <summary>Before any scene is there, and only at the first load.</summary>
    PlatformServices,

    /// <summary>The player's record and the world's model have arrived; nothing of them is shown yet.</summary>
    LiveEventRequest,
    PlayerServices,
    Achievements,
    Placement,

    /// <summary>Everything on the map has its view.</summary>
    Overlays,

    // These take a frame each.
    OverlayOrder,
    Routes,
    Garage,
    VehicleSelector,
    Shop,
    Settings,
    Events,
    RewardFlights,
    Jobs,

    /// <summary>Stands for every screen without a step of its own. Camera and sound are ready after it.</summary>
    OtherScreens,
    Prompts,
    Hud,
    Survey,
    DailyRewards,
    Ads,

    /// <summary>The loading screen has begun to fade.</summary>
    Cheats,

    /// <summary>Only at the first load, before the start of play is reported.</summary>
    Session,

    /// <summary>Only at the first load, after it.</summary>
    Identifiers,
    Notifications,
    Tutorial,
}
