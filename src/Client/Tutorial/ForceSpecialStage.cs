namespace Client.Tutorial;

/// <summary>Runs a module's entry before the next step, or its exit after it.</summary>
public enum ForceSpecialStage { None, Entry, End }
