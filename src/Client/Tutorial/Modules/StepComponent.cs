namespace Client.Tutorial.Modules;

/// <summary>One side of a step: its words, its pointer, its camera.</summary>
public abstract class StepComponent;
