namespace Client.Tutorial.Modules;

/// <summary>What ends a step.</summary>
public abstract class Step;
