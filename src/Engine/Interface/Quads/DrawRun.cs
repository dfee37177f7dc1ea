namespace Engine.Interface.Quads;

/// <summary>Pieces in a row that can be drawn in one call.</summary>
/// <param name="First">The first piece.</param>
/// <param name="Count">The number of pieces.</param>
/// <param name="IsPlain">Pictures are merely tinted, which is quicker than greying them or making them shine.</param>
public readonly record struct DrawRun(int First, int Count, bool IsPlain);
