namespace Art.Models;

/// <summary>A character in one line.</summary>
public sealed record Look(uint Skin, uint Hair, uint Shirt, uint Accent, Hat Hat = Hat.None, bool LongHair = false, bool Beard = false, bool Glasses = false);
