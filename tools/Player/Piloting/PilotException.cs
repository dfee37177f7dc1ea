namespace Player.Piloting;

/// <summary>The game doesn't let somebody do what he came for, or has gone wrong on the way.</summary>
public sealed class PilotException(string message) : Exception(message);
