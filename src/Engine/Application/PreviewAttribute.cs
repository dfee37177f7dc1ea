namespace Engine.Application;

/// <summary>
/// Lets <c>./play --preview NAME</c> open one scene or screen alone, with sample data: mark a static method without arguments that builds it.
/// Each preview is a test, too: it must draw something and log no error.
/// </summary>
/// <param name="name">The method's own name in small letters, if none is given.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PreviewAttribute(string? name = null) : Attribute
{
    public string? Name { get; } = name;
}
