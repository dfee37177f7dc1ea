namespace Art.Models;

/// <summary>The pose of a speaker's hands.</summary>
public enum Gesture { Default, Basic, Celebrating, Relaxed, Greeting, Thinking, Pointing }
