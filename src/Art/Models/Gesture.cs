namespace Art.Models;

/// <summary>What somebody who speaks does with the hands.</summary>
public enum Gesture { Default, Basic, Celebrating, Relaxed, Greeting, Thinking, Pointing }
