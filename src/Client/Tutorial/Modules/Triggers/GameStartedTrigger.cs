namespace Client.Tutorial.Modules.Triggers;

/// <summary>The world has loaded.</summary>
public sealed class GameStartedTrigger : Trigger;
