namespace Client.Tutorial.Modules.Triggers;

/// <summary>An order has been collected. The key is its place's ID, ";" and its cargo.</summary>
public sealed class RequestCompletedTrigger : Trigger;
