namespace Client.Tutorial.Modules.Triggers;

/// <summary>New land has been shown.</summary>
public sealed class AreaUnlockedTrigger : Trigger;
