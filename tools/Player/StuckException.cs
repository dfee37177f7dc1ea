namespace Player;

/// <summary>The simulated player gets no further, or the two ends no longer play the same game.</summary>
public sealed class StuckException(string message) : Exception(message);
