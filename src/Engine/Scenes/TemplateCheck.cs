using System.Collections;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>Finds what can go wrong with a template without anybody noticing.</summary>
internal static class TemplateCheck
{
    public static IEnumerable<string> FindFaults(string name, SceneObject template)
    {
        var copy = TreeCopy.Make(template, null, out _);
        var originals = template.GetBelow<Component>(evenInactive: true);
        var copies = copy.GetBelow<Component>(evenInactive: true);
        foreach (var (original, twin) in originals.Zip(copies))
            foreach (var fault in FindUnset(original, original.GetType().Name).Concat(FindLost(original, twin)))
                yield return $"{name}: {PathOf(original.Object)} {fault}";
    }

    private static IEnumerable<string> FindUnset(object owner, string path)
    {
        foreach (var member in AuthoredMembers.Of(owner.GetType()))
        {
            var value = member.Field.GetValue(owner);
            var here = $"{path}.{member.Name}";
            if (!member.MayBeUnset && !value.IsAlive()) yield return $"{here} is not set";
            if (value is null || member.IsPlain) continue;

            if (AuthoredMembers.IsRecord(value.GetType()))
                foreach (var fault in FindUnset(value, here)) yield return fault;
            if (value is IList list)
                for (var i = 0; i < list.Count; i++)
                {
                    if (!list[i].IsAlive()) yield return $"{here}[{i}] is not set";
                    else if (AuthoredMembers.IsRecord(list[i]!.GetType()))
                        foreach (var fault in FindUnset(list[i]!, $"{here}[{i}]")) yield return fault;
                }
        }
    }

    /// <summary>What a template can write to a component although its copies don't take it over.</summary>
    private static IEnumerable<string> FindLost(Component original, Component copy)
    {
        foreach (var property in original.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            if (property.GetMethod is not { IsPublic: true } || property.GetIndexParameters().Length > 0 || property.IsDefined(typeof(NotAuthoredAttribute))) continue;

            var isValue = property.SetMethod is { IsPublic: true } && AuthoredMembers.IsPlain(property.PropertyType);
            var isList = AuthoredMembers.IsList(property.PropertyType) && AuthoredMembers.CanBeAuthored(property.PropertyType);
            if (!isValue && !isList) continue;

            object? before = property.GetValue(original), after = property.GetValue(copy);
            if (isValue ? !Equals(before, after) : (before as IList)?.Count != (after as IList)?.Count)
                yield return $"{original.GetType().Name}.{property.Name} is {before}, but {after} in a copy: mark what keeps it [Authored]";
        }
    }

    private static string PathOf(SceneObject at) => at.Parent is null ? at.Name : $"{PathOf(at.Parent)}/{at.Name}";
}
