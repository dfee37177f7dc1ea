namespace Client.Tutorial.Modules.Triggers;

/// <summary>The view that the key names is shown.</summary>
public sealed class UIDialogViewShownTrigger : Trigger;
