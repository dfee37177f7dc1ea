namespace Simulation.Localization;

/// <summary>The texts that code asks for by a fixed name, in the current language; whoever uses a template fills it.</summary>
public static partial class LocalizedTerms;
