namespace Client.Widgets;

/// <summary>Marks a static method that builds a template, and names it. It runs when somebody first asks for the template; a test builds them all.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
