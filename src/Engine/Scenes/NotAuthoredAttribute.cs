namespace Engine.Scenes;

/// <summary>Belongs to the running game though it can be set from outside: a copy begins without it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotAuthoredAttribute : Attribute;
