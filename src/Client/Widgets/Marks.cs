using System.Reflection;

namespace Client.Widgets;

/// <summary>Finds the static methods that carry a mark, so that no central list has to name them.</summary>
internal static class Marks
{
    private const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly MethodInfo[] Methods = [.. typeof(Marks).Assembly.GetTypes().SelectMany(type => type.GetMethods(Static))];

    public static IEnumerable<(MethodInfo Method, T Mark)> Find<T>() where T : Attribute =>
        Methods.Where(method => method.IsDefined(typeof(T), inherit: false)).Select(method => (method, method.GetCustomAttribute<T>()!));
}
