namespace Player.Clicking;

/// <summary>The features that a game by clicks must have used before it counts as played.</summary>
public enum Feature
{
    GuidedStart,
    Lorries,
    Orders,
    Roads,
    Factories,
    Chains,
    Jobs,
    DailyGifts,
    Fuel,
    Contracts,
    Event,
    Alliance,
    Seaport,
    Voyage,
}
