namespace Engine.Scenes;

/// <summary>The place of a component type in the steps of a frame: lower ones come first, 0 is usual.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StepOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
