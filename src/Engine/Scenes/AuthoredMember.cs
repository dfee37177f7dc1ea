using System.Reflection;

namespace Engine.Scenes;

/// <summary>One thing that the author of a template sets on a component or record.</summary>
/// <param name="Field">Where it is kept; a property's own field.</param>
/// <param name="Name">As its author knows it.</param>
/// <param name="IsPlain">Holds nothing that would have to be led into the copy.</param>
/// <param name="MayBeUnset">Is no reference, or marked optional.</param>
internal sealed record AuthoredMember(FieldInfo Field, string Name, bool IsPlain, bool MayBeUnset);
