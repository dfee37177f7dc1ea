namespace Simulation.Localization;

/// <summary>A language that the game speaks.</summary>
/// <param name="Name">Its English name, by which players' records and the settings know it.</param>
/// <param name="Code">The name of its files under "texts".</param>
/// <param name="IsOffered">The language menu has it. Another one is only for whoever asks for it by name.</param>
public sealed record TextLanguage(string Name, string Code, bool IsOffered = true);
