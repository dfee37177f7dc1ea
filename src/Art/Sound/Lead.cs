namespace Art.Sound;

/// <summary>The instruments that can play a tune.</summary>
public enum Lead { Keys, Guitar, Flute, Reed, Vibes, Marimba }
