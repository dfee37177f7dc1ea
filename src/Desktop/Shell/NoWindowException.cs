namespace Desktop.Shell;

/// <summary>The game can't be shown here. The message is one whole sentence for the player.</summary>
public sealed class NoWindowException(string reason) : Exception(reason);
