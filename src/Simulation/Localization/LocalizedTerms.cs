namespace Simulation.Localization;

/// <summary>
/// The texts that code asks for by a fixed name, in the current language; whoever uses a template fills it.
/// A new text needs no line here: ask for it by its term.
/// </summary>
public static partial class LocalizedTerms;
