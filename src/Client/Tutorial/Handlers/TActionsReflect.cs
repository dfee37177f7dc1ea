/*
 * Finds by reflection the methods of the handler classes that module files can name as actions.
 * The listing methods pass their handler type to GetActions, which keeps the public instance
 * methods marked with TActionCallBackAttribute. The HUD lookups narrow that list further. Nothing
 * is cached, so a call searches the type anew.
 */
using System.Reflection;

namespace Client.Tutorial.Handlers;

/// <summary>Lists the actions that modules can name.</summary>
public static class TActionsReflect
{
    public enum ClassType { Base, Final }

    public static List<MethodInfo> GetDialogActions() => GetActions(typeof(DialogActions));
    public static List<MethodInfo> GetCameraActions() => GetActions(typeof(CameraActions));
    public static List<MethodInfo> GetIndicatorActions() => GetActions(typeof(IndicatorActions));
    public static List<MethodInfo> GetHUDActions() => GetActions(typeof(GameStateActions));
    public static List<MethodInfo> GetSystemActions() => GetActions(typeof(SystemActions));
    public static List<MethodInfo> GetDatabaseActions() => GetActions(typeof(DatabaseActions));
    public static List<MethodInfo> GetSubWaitForActions() => GetActions(typeof(SubWaitForAction));
    public static List<MethodInfo> GetSubTriggerActions() => GetActions(typeof(SubActionTrigger));
    /// <summary>
    /// A method needs both attributes to get here, since this filters what GetActions has already
    /// let through.
    /// </summary>
    public static List<MethodInfo> GetHUDDeclarations() => GetHUDActions().FindAll(method => method.IsDefined(typeof(TActionDeclarationAttribute)));
    /// <summary>
    /// Throws InvalidOperationException when no declaration has the name. Among overloads the first
    /// found wins.
    /// </summary>
    public static MethodInfo GetHudAction(string name) => GetHUDDeclarations().First(method => method.Name == name);

    /// <summary>
    /// Inherited public methods count too, so a callback on a base class is listed for its heirs.
    /// </summary>
    public static List<MethodInfo> GetActions(Type handler) =>
        [.. handler.GetMethods(BindingFlags.Public | BindingFlags.Instance).Where(method => method.IsDefined(typeof(TActionCallBackAttribute)))];

    /// <summary>
    /// For Client.Tutorial.Handlers.DialogActions, Final gives "DialogActions" and Base gives
    /// "Client". A nested type keeps its outer name, as in "Outer+Inner", because "+" isn't split.
    /// </summary>
    public static string GetClassName(Type type, ClassType classType)
    {
        var parts = type.FullName!.Split('.');
        if (Enum.IsDefined(classType)) return classType == ClassType.Final ? parts[^1] : parts[0];

        Logger.LogError("Unknown classType!");
        return "";
    }
}
