namespace Client.Tutorial.Modules;

/// <summary>The condition that ends a step.</summary>
public abstract class Step;
