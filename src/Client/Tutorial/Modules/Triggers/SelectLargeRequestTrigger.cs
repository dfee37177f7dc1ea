namespace Client.Tutorial.Modules.Triggers;

/// <summary>The player clicks a large order.</summary>
public sealed class SelectLargeRequestTrigger : Trigger;
