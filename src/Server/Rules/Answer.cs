namespace Server.Rules;

/// <summary>What the client hears of an event that it has sent.</summary>
public enum Answer
{
    /// <summary>Nothing. It wouldn't mind.</summary>
    None,

    /// <summary>Nothing, for it would apply the event a second time.</summary>
    Never,

    /// <summary>The same again: a screen waits for it.</summary>
    Same,

    /// <summary>What the code that both ends share sends back.</summary>
    Auto,

    /// <summary>Something else, by the server's own decision.</summary>
    Other,
}
