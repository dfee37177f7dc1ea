namespace Art.Sound;

/// <summary>Who can play a tune.</summary>
public enum Lead { Keys, Guitar, Flute, Reed, Vibes, Marimba }
