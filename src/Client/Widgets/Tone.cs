namespace Client.Widgets;

/// <summary>The colour of a key, a ribbon or a bar, chosen by what it means.</summary>
public enum Tone
{
    /// <summary>Yes, buy, go, ready; prices in coins.</summary>
    Green,

    /// <summary>A plain action, something running.</summary>
    Blue,

    /// <summary>The chosen tab, the shop, attention.</summary>
    Orange,

    /// <summary>Close, sell, what waits.</summary>
    Red,

    /// <summary>Prices in notes, rare things, the season.</summary>
    Purple,

    /// <summary>Map and chat.</summary>
    Teal,

    /// <summary>Levels and rewards.</summary>
    Gold,

    /// <summary>Gifts.</summary>
    Pink,

    /// <summary>Locked, off, settings.</summary>
    Grey,

    /// <summary>Quiet amounts.</summary>
    Navy,
}
