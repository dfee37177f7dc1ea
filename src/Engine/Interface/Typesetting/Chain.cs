namespace Engine.Interface.Typesetting;

/// <summary>Values one inside the other, the innermost first. Chains with the same values are equal.</summary>
internal sealed record Chain<T>(T Value, Chain<T>? Outer);
