namespace Engine.Scenes;

/// <summary>
/// Copies take over what can be set from outside: public fields and properties that hold values, texts, assets, scene objects, components,
/// and lists of these. On a class, this marks a plain record whose content is copied with its owner. On a member that can't be set from
/// outside, it makes copies take that over too.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute;
