namespace Server.Rules;

/// <summary>The server's way to answer an event that the client has sent.</summary>
public enum Answer
{
    /// <summary>Nothing. It wouldn't mind.</summary>
    None,

    /// <summary>Nothing, for it would apply the event a second time.</summary>
    Never,

    /// <summary>The same again: a screen waits for it.</summary>
    Same,

    /// <summary>The code that both ends share sends the answer.</summary>
    Auto,

    /// <summary>Something else, by the server's own decision.</summary>
    Other,
}
