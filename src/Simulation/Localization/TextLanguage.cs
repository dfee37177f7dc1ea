namespace Simulation.Localization;

/// <summary>A language that the game speaks.</summary>
/// <param name="Name">Its English name, by which players' records and the settings know it.</param>
/// <param name="Code">The name of its files under "texts".</param>
public sealed record TextLanguage(string Name, string Code);
