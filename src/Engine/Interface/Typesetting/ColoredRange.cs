/*
 * Gives a stretch of characters a color; PlacedParagraph shifts First from the whole text to its
 * own paragraph.
 */
namespace Engine.Interface.Typesetting;

internal readonly record struct ColoredRange(int First, int Length, Color32 Color);
