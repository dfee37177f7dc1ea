namespace Client.Tutorial.Handlers;

/// <summary>An action whose parameters a module fills from a list of plain values.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TActionDeclarationAttribute : TActionCallBackAttribute;
