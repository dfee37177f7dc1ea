namespace Client.Tutorial.Modules.Triggers;

/// <summary>The alliance office is placed.</summary>
public sealed class AllianceUnlockedTrigger : Trigger;
