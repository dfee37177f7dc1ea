namespace Client.Widgets;

/// <summary>Which canvas lies over which, from the map upwards.</summary>
public enum ScreenOrder
{
    Overlays,
    Indicators,
    Hud,
    Dialogs,
    Celebrations,
    Tutorial,
    Messages,
    ContextMenus,

    /// <summary>Over the messages, whose price keys ask for a second tap in one.</summary>
    Tooltips,
    Prompts,
    RewardFlights,
    Film,
    LoadingScreen,
}
