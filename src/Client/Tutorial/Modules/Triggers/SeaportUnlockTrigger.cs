namespace Client.Tutorial.Modules.Triggers;

/// <summary>The ruined seaport is rebuilt.</summary>
public sealed class SeaportUnlockTrigger : Trigger;
