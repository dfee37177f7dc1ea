namespace Client.Tutorial.Modules;

/// <summary>The step makes the game do something, or waits for something that happens in it.</summary>
public sealed class ActionTrigger : TriggerStep;
