namespace Client.Startup;

/// <summary>
/// Marks a static method without arguments that the loader runs at every load. If it returns a routine or a task, the loader waits for that.
/// </summary>
/// <param name="step">When.</param>
/// <param name="order">Among the methods of one step, the lowest first.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class WorldReadyAttribute(LoadStep step, int order = 0) : Attribute
{
    public LoadStep Step { get; } = step;
    public int Order { get; } = order;
}
