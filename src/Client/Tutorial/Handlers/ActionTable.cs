using System.Globalization;
using System.Reflection;

namespace Client.Tutorial.Handlers;

/// <summary>The actions of one handler, by their names.</summary>
public sealed class ActionTable(object handler)
{
    private readonly Dictionary<string, MethodInfo> _actions = TActionsReflect.GetActions(handler.GetType()).ToDictionary(method => method.Name);

    public bool Has(string? actionID) => _actions.ContainsKey(actionID ?? "");

    /// <summary>The values of a module's file as the parameters of a declared action. It throws when they don't fit.</summary>
    public static object?[] ReadParams(MethodInfo action, object?[] values) => [.. action.GetParameters().Select((parameter, index) =>
    {
        var (value, type) = (values.ElementAtOrDefault(index), parameter.ParameterType);
        if (value is null) throw new ArgumentException($"{action.Name} lacks its {parameter.Name}");
        return type.IsEnum
            ? Enum.ToObject(type, Convert.ToInt32(value, CultureInfo.InvariantCulture))
            : Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    })];

    /// <param name="actionID">One that the handler lacks is an error of the module, and changes nothing.</param>
    /// <param name="data">The step's record. An action that reads nothing of it has no parameter.</param>
    public void Run(string? actionID, object? data)
    {
        if (!_actions.TryGetValue(actionID ?? "", out var action))
        {
            Logger.LogError(handler is SubActionTrigger ? $"{actionID} is not exist!" : $"Action '{actionID}' is not exist!");
            return;
        }

        var arguments = action.IsDefined(typeof(TActionDeclarationAttribute)) ? ReadParams(action, data as object?[] ?? [])
            : action.GetParameters().Length == 0 ? []
            : [data];
        action.Invoke(handler, BindingFlags.DoNotWrapExceptions, binder: null, arguments, culture: null);
        TutorialTrigger.Trace(Describe(actionID));
    }

    private string Describe(string? actionID) => handler switch
    {
        GameStateActions => $"[INVOKE] DEBUG: HUDAction - {actionID}",
        DialogActions => $"DEBUG: DialogAction - {actionID}()",
        IndicatorActions => $"DEBUG: IndicatorAction - {actionID}()",
        DatabaseActions => $"DEBUG: DatabaseAction - {actionID}()",
        _ => $"DEBUG: {handler.GetType().Name} - {actionID}()",
    };
}
