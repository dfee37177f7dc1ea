namespace Engine.Scenes;

/// <summary>A template may leave this reference unset; its users skip the missing part.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OptionalAttribute : Attribute;
