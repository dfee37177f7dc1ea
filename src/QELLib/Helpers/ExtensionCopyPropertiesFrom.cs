/*
 * Copies property values between objects of possibly different types by reflection, matching names
 * and then asking CanTake about setter and type.
 */
using System.Reflection;

namespace QELLib.Helpers;

public static class ExtensionCopyPropertiesFrom
{
    /// <summary>Takes over each public property that both have, and that can be set here.</summary>
    public static void CopyPropertiesFrom(this object destination, object source)
    {
        // A lookup allows a name to occur twice, as with a hidden property, where a dictionary
        // would throw.
        var targets = destination.GetType().GetProperties().Where(property => property.GetIndexParameters().Length == 0).ToLookup(property => property.Name);
        foreach (var from in source.GetType().GetProperties())
            if (from.CanRead && targets[from.Name].FirstOrDefault() is { } to && CanTake(to, from))
                to.SetValue(destination, from.GetValue(source));
    }

    /// <summary>
    /// Protected and internal setters pass too.
    /// </summary>
    private static bool CanTake(PropertyInfo to, PropertyInfo from) =>
        to.GetSetMethod(nonPublic: true) is { IsPrivate: false, IsStatic: false } && to.PropertyType.IsAssignableFrom(from.PropertyType);
}
