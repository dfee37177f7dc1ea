/*
 * Makes a trial copy of a template and compares the two trees component by component, yielding one
 * line of text per fault. Three searches run on each pair: one for unset references in the
 * original, one for values that differ or vanish in the copy, and one for records that copying
 * passes over. The search is lazy, so even the copy is only made once a caller enumerates the
 * result.
 */
using System.Collections;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>Finds what can go wrong with a template without anybody noticing.</summary>
internal static class TemplateCheck
{
    public static IEnumerable<string> FindFaults(string name, SceneObject template)
    {
        // The copy is never settled in a scene, so its components don't wake during the check.
        var copy = TreeCopy.Make(template, null, out _);
        var originals = template.GetBelow<Component>(evenInactive: true);
        var copies = copy.GetBelow<Component>(evenInactive: true);
        // Pairs go by position, which relies on TreeCopy planting components and children in the
        // order of the source. FindLostItems answers "" for no fault, hence the filter.
        foreach (var (original, twin) in originals.Zip(copies))
            foreach (var fault in FindUnset(original, original.GetType().Name)
                    .Concat(FindLost(original, twin))
                    .Concat(FindUnmarkedRecords(original))
                    .Where(static fault => fault.Length > 0))
                yield return $"{name}: {PathOf(original.Object)} {fault}";
    }

    private static IEnumerable<string> FindUnset(object owner, string path)
    {
        foreach (var member in AuthoredMembers.Of(owner.GetType()))
        {
            // Records and list items are searched by recursion with a growing path, such as
            // Door.Locks[2].Key.
            var value = member.Field.GetValue(owner);
            var here = $"{path}.{member.Name}";
            if (!member.MayBeUnset && !value.IsAlive()) yield return $"{here} is not set";
            // TakeBound carries over bound listeners only.
            if (value is SignalBase { HasAdded: true }) yield return $"{here} has a listener that copies lose: use Bind, not Add";
            if (value is null || member.IsPlain) continue;

            if (AuthoredMembers.IsRecord(value.GetType()))
                foreach (var fault in FindUnset(value, here)) yield return fault;
            if (value is IList list)
                for (var i = 0; i < list.Count; i++)
                {
                    // Being optional excuses a missing list, but not a dead entry within one.
                    if (!list[i].IsAlive()) yield return $"{here}[{i}] is not set";
                    else if (AuthoredMembers.IsRecord(list[i]!.GetType()))
                        foreach (var fault in FindUnset(list[i]!, $"{here}[{i}]")) yield return fault;
                }
        }
    }

    /// <summary>Names all that a template can write to a component although its copies don't take it over.</summary>
    private static IEnumerable<string> FindLost(Component original, Component copy)
    {
        const BindingFlags open = BindingFlags.Instance | BindingFlags.Public;
        var type = original.GetType();
        foreach (var property in type.GetProperties(open))
        {
            // Indexers are skipped because they can't be read without an argument.
            if (property.GetMethod is not { IsPublic: true }
                || property.GetIndexParameters().Length > 0
                || property.IsDefined(typeof(NotAuthoredAttribute))) continue;

            // a list of the model can't even be read while the template has no data
            if (AuthoredMembers.IsList(property.PropertyType) && AuthoredMembers.CanBeAuthored(property.PropertyType))
                yield return FindLostItems(type, property, property.GetValue(original), property.GetValue(copy));
            // References rightly differ between original and copy, so only plain values are
            // compared.
            if (property.SetMethod is not { IsPublic: true } || !AuthoredMembers.IsPlain(property.PropertyType)) continue;
            object? before = property.GetValue(original), after = property.GetValue(copy);
            // If the author set 5 and the constructor gives 1, a copy that still reads 1 is
            // reported.
            if (!Equals(before, after)) yield return $"{type.Name}.{property.Name} is {before}, but {after} in a copy: mark what keeps it [Authored]";
        }
        foreach (var field in type.GetFields(open))
            if (AuthoredMembers.IsList(field.FieldType) && !field.IsDefined(typeof(NotAuthoredAttribute)))
                yield return FindLostItems(type, field, field.GetValue(original), field.GetValue(copy));
    }

    /// <summary>Records that hold parts of the template, though copies don't take them over.</summary>
    private static IEnumerable<string> FindUnmarkedRecords(Component component) =>
        from field in AuthoredMembers.FieldsOf(component.GetType())
        where !field.IsDefined(typeof(NotAuthoredAttribute))
        let value = field.GetValue(component)
        let record = value is IList { Count: > 0 } list ? list[0] : value
        where IsUnmarkedRecord(record)
        select $"{component.GetType().Name}.{field.Name} is lost in a copy: mark {record.GetType().Name} [Authored]";

    /// <summary>
    /// Only the record's own fields are searched for parts, not records nested in it. Of a list,
    /// the caller passes just the first item.
    /// </summary>
    private static bool IsUnmarkedRecord(object? value) =>
        value is not (null or Delegate or IEnumerable) && !AuthoredMembers.CanBeAuthored(value.GetType())
        && AuthoredMembers.FieldsOf(value.GetType()).Any(field => field.GetValue(value) is Component or SceneObject);

    /// <summary>
    /// Three items against none is a fault; three against two is not. A null copy counts as empty.
    /// </summary>
    private static string FindLostItems(Type type, MemberInfo member, object? before, object? after) =>
        AuthoredMembers.CanBeAuthored(before?.GetType() ?? type) && before is IList { Count: > 0 } && after is not IList { Count: > 0 }
            ? $"{type.Name}.{member.Name} is filled, but empty in a copy: mark it [Authored]"
            : "";

    /// <summary>
    /// Climbs to the root first, giving names from the top down, such as Menu/Row/Icon.
    /// </summary>
    private static string PathOf(SceneObject at) => at.Parent is null ? at.Name : $"{PathOf(at.Parent)}/{at.Name}";
}
