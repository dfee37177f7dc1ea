namespace Client.Tutorial.Modules;

/// <summary>The step waits for something that the player does on a screen.</summary>
public sealed class WaitForAction : WaitForTrigger;
