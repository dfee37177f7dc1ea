using System.Text.RegularExpressions;
using Engine.Storage;
using Simulation.Localization;

namespace Client.Widgets;

/// <summary>
/// Words that follow the language. Write the name of a text, "General/OK_TEXT", wherever one is asked for;
/// what doesn't look like such a name, "?" or "12", stands as it is in every language.
/// </summary>
public sealed partial class Term : IAsset
{
    private readonly Func<string> _write;

    private Term(Func<string> write) => _write = write;

    /// <summary>In the language of this moment.</summary>
    public string Text => _write();

    /// <summary>The same in every language.</summary>
    internal bool IsFixed { get; private init; }

    public static implicit operator Term(string name) =>
        Name().IsMatch(name) ? new(() => Texts.Translate(name)) : new(() => name) { IsFixed = true };

    /// <summary>A text with its "{0}" filled. A value may be a term itself.</summary>
    public static Term Of(string name, params object[] values) =>
        new(() => Texts.Format(name, values));

    /// <summary>Worked out anew for each language. Copies of a template share the call, so it must not use the template's parts.</summary>
    public static Term Of(Func<string> write) => new(write);

    public override string ToString() => Text;

    [GeneratedRegex(@"^[A-Z][A-Za-z]+/[\w-]+$")]
    private static partial Regex Name();
}
