namespace Server.Rules;

/// <summary>The player's world can't be as the client thinks, so it has to begin anew with the true one.</summary>
public sealed class RefusalException(string reason) : Exception(reason);
