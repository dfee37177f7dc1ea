using System.Collections;
using System.Reflection;
using Client.Interface.Tooltips;
using Engine.Scenes;

namespace Client.Diagnostics.Checks;

/// <summary>Calls things on a screen what the code calls them: by the members through which the components above them hold them.</summary>
public sealed class PartNames
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Types from here say nothing about what a thing is for.</summary>
    private static readonly string?[] OfEverybody =
        ["Client.Widgets", "Client.Interface.Tooltips", "Client.Diagnostics.Checks", "Client.Tutorial.Targets", "Client.Tutorial.Pointers"];

    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];

    private readonly Dictionary<SceneObject, List<(Component Owner, string Member)>> _holders = [];
    private readonly HashSet<SceneObject> _asked = [];

    /// <summary>The most telling names of a thing and of those above it, such as "UIShop > Cards[2] > Price".</summary>
    public static string PathOf(SceneObject thing)
    {
        var names = new PartNames();
        List<string> path = [];
        for (var at = thing; at is not null; at = at.Parent)
            if (at == thing || at == ScreenCheck.ScreenOf(thing) || names.GetHolders(at).Count > 0 || at.Components.Any(IsOfAFeature))
                path.Insert(0, names.GetBest(at));
        return string.Join(" > ", path);
    }

    /// <summary>The member of the outermost component that holds it, or the type of its own behaviour, which comes first for a screen.</summary>
    public string GetBest(SceneObject thing)
    {
        var member = GetHolders(thing).LastOrDefault(holder => holder.Owner.Object != thing).Member;
        var type = thing.Components.LastOrDefault(IsOfAFeature)?.GetType().Name;
        return (ScreenCheck.ScreenOf(thing) == thing ? type ?? member : member ?? type) ?? thing.Name;
    }

    /// <param name="thing">Any.</param>
    /// <param name="name">The name of its object, of one of its components' types, or of a member that holds it, with or without "Type." before that.</param>
    public bool IsCalled(SceneObject thing, string name) =>
        thing.Name == name
        || thing.Components.Any(component => component.GetType().Name == name)
        || GetHolders(thing).Exists(holder => holder.Member == name || $"{holder.Owner.GetType().Name}.{holder.Member}" == name);

    private static bool IsOfAFeature(Component component) =>
        component is not (UITooltip or UITooltipTarget or TooltipTextProvider)
        && component.GetType() is var type && type.Assembly != typeof(Component).Assembly && !OfEverybody.Contains(type.Namespace);

    private static FieldInfo[] GetFields(Type? type)
    {
        if (type is null || type.Assembly == typeof(Component).Assembly) return [];
        if (!Fields.TryGetValue(type, out var fields)) Fields[type] = fields = [.. type.GetFields(Own).Where(NamesAPart), .. GetFields(type.BaseType)];
        return fields;
    }

    /// <summary>Other private fields hold whatever is going on just now.</summary>
    private static bool NamesAPart(FieldInfo field) =>
        !field.FieldType.IsValueType && (field.IsPublic || field.Name.EndsWith("BackingField", StringComparison.Ordinal)
            || field.IsDefined(typeof(AuthoredAttribute)));

    /// <summary>The compiler calls the field of a property &lt;Name&gt;k__BackingField.</summary>
    private static string NameOf(FieldInfo field) => field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    private List<(Component Owner, string Member)> GetHolders(SceneObject thing)
    {
        for (var at = thing; at is not null && _asked.Add(at); at = at.Parent)
            foreach (var component in at.Components) NoteMembers(component, component, "");
        return _holders.TryGetValue(thing, out var holders) ? [.. holders.OrderByDescending(holder => CountAncestors(holder.Owner.Object))] : [];

        static int CountAncestors(SceneObject at) => at.Parent is null ? 0 : 1 + CountAncestors(at.Parent);
    }

    private void NoteMembers(Component owner, object holder, string prefix)
    {
        foreach (var field in GetFields(holder.GetType())) Note(owner, field.GetValue(holder), prefix + NameOf(field));
    }

    private void Note(Component owner, object? value, string member)
    {
        if (((value as Component)?.Object ?? value as SceneObject) is { } part)
        {
            if (!part.IsWithin(owner.Object)) return;
            if (!_holders.TryGetValue(part, out var holders)) _holders[part] = holders = [];
            holders.Add((owner, member));
        }
        else if (value is IList list and not Array { Rank: > 1 })
            for (var i = 0; i < list.Count; i++) Note(owner, list[i], $"{member}[{i}]");
        else if (!member.Contains('.') && value?.GetType().IsDefined(typeof(AuthoredAttribute)) == true) NoteMembers(owner, value, member + ".");
    }
}
