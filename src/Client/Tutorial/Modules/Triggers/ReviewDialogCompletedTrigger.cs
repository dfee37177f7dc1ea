namespace Client.Tutorial.Modules.Triggers;

/// <summary>The player has given his opinion.</summary>
public sealed class ReviewDialogCompletedTrigger : Trigger;
