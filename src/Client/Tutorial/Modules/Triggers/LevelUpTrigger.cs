namespace Client.Tutorial.Modules.Triggers;

/// <summary>A level has been celebrated.</summary>
public sealed class LevelUpTrigger : Trigger;
