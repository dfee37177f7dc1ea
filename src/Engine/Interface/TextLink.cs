namespace Engine.Interface;

/// <summary>A part of a text that can be tapped.</summary>
/// <param name="Id">The address or name that its tag says.</param>
/// <param name="FirstCharacter">Counted over the whole text, without tags.</param>
/// <param name="Length">In characters.</param>
public readonly record struct TextLink(string Id, int FirstCharacter, int Length);
