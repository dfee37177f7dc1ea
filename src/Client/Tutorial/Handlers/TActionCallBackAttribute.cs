namespace Client.Tutorial.Handlers;

/// <summary>Modules can name this method as an action.</summary>
[AttributeUsage(AttributeTargets.Method)]
public class TActionCallBackAttribute : Attribute;
