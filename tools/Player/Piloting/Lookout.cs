using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Client.Diagnostics.Checks;
using Engine.Interface;
using Engine.Interface.Surveys;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Simulation.Localization;

namespace Player.Piloting;

/// <summary>One look at the screen: finds things by what they say or what they are called.</summary>
internal sealed class Lookout
{
    /// <summary>"Sparrow > Buy" is the "Buy" that belongs most closely to "Sparrow".</summary>
    public const string Near = " > ";

    private readonly ScreenSurvey _survey = new();
    private readonly PartNames _names = new();

    /// <summary>All that could be clicked now, with a pixel for each.</summary>
    public IEnumerable<(Target Target, Vector2 Pixel)> Clickables =>
        from target in ListTakers()
        let pixel = target.FindPixel()
        where pixel is not null
        select (target, pixel.Value);

    /// <summary>Those that the wheel would reach, the topmost first, each with a pixel for that.</summary>
    public IEnumerable<(ScrollView Scroll, Vector2 Pixel)> Scrolls =>
        _survey.Sights.Reverse()
            .Where(sight => sight.Graphic.TakesHits && sight.Object.GetAbove<ScrollView>() is not null)
            .Select(sight => (Scroll: sight.Object.GetAbove<ScrollView>()!, Pixel: sight.Unmasked.Within(ScreenSurvey.Window).Center))
            .Where(at => Reach.FindHit(at.Pixel)?.GetAbove<ScrollView>() == at.Scroll)
            .DistinctBy(at => at.Scroll);

    public IEnumerable<Sight> Readables => _survey.Sights.Where(sight => sight.Text.Length > 0 && _survey.IsInView(sight));

    /// <summary>Pixels as in a picture: from the upper left.</summary>
    public static Vector2 Flip(Vector2 pixel) => new(pixel.X, Screen.Size.Y - pixel.Y);

    /// <summary>Targets that take clicks and lie under no shade. Whether a click comes to them is not asked, for that is what takes long.</summary>
    public IEnumerable<Target> ListTakers()
    {
        var hits = Pointer.RaycastAll(ScreenSurvey.Window.Center).ConvertAll(hit => hit.Object);
        var shade = _survey.Sights.LastOrDefault(sight => !sight.IsOnMap && FillsWindow(sight.Unmasked) && hits.Contains(sight.Object));
        return _survey.Sights.GroupBy(sight => Reach.FindTaker(sight.Object))
            .Where(parts => parts.Key is not null && parts.Last().Depth >= (shade?.Depth ?? 0))
            .Select(parts => new Target(parts.Key!, [.. parts], IsInView: true));

        static bool FillsWindow(Rect box) => box.Within(ScreenSurvey.Window).Size.LengthSquared > 0.999f * Screen.Size.LengthSquared;
    }

    /// <summary>The best first: whole texts, then names, then parts of texts; among those what is in view, on top, and read first.</summary>
    /// <param name="query">A text, a term or a name; several with <see cref="Near"/> between them; "#2" behind one for the second such.</param>
    public List<Target> Find(string query)
    {
        var at = query.LastIndexOf(Near, StringComparison.Ordinal);
        if (at < 0) return Choose(query, FindAll);
        if (Find(query[..at]) is not [var anchor, ..]) return [];

        return Choose(query[(at + Near.Length)..], name => FindNear(anchor.Thing, FindAll(name)));
    }

    public Target? Find(SceneObject thing) =>
        _survey.Sights.Where(sight => sight.Object.IsWithin(thing) && sight.Box.Width > 0).ToList() is { Count: > 0 } parts
            ? new(thing, parts, parts.Exists(_survey.IsInView))
            : null;

    /// <summary>The keys that are picked on those rows, cards or cells of a kind which are drawn now.</summary>
    public List<Target> Find<T>(Func<T, Component?> pick) where T : Component =>
    [
        .. _survey.Sights.Select(sight => sight.Object.GetAbove<T>()).OfType<T>().Distinct().Select(pick).OfType<Component>()
            .Select(key => Find(key.Object)).OfType<Target>(),
    ];

    /// <summary>Screen by screen from back to front: what can be clicked, in brackets, and what can be read.</summary>
    public string Describe()
    {
        var keys = Clickables.ToList();
        var texts = Readables.ToList();
        var lines = keys.Select(key => (key.Target.Thing, key.Target.Parts[0].Depth, key.Pixel, Words: Describe(key.Target, texts)))
            .Concat(texts.Where(text => !keys.Exists(key => key.Target.Parts.Contains(text)))
                .Select(text => (Thing: text.Object, text.Depth, Pixel: text.Unmasked.Center, Words: $"\"{Flatten(text.Text)}\"  {_names.GetBest(text.Object)}")));

        var description = new StringBuilder();
        foreach (var screen in lines.OrderBy(line => line.Depth).GroupBy(line => ScreenCheck.ScreenOf(line.Thing)))
        {
            description.AppendLine(_names.GetBest(screen.Key));
            foreach (var line in screen) description.AppendLine(CultureInfo.InvariantCulture, $"  {line.Pixel.X,4:F0} {Flip(line.Pixel).Y,4:F0}  {line.Words}");
        }
        return description.Length > 0 ? description.ToString() : "Nothing can be read or clicked but the map.\n";
    }

    /// <summary>The screens that somebody would call open.</summary>
    public IEnumerable<string> ListScreens() =>
        _survey.Sights.Where(sight => !sight.IsOnMap).GroupBy(sight => ScreenCheck.ScreenOf(sight.Object))
            .Where(screen => screen.Any(_survey.IsInView)).Select(screen => PartNames.PathOf(screen.Key));

    private static string Flatten(string text) => string.Join(' ', text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));

    private static List<Target> Choose(string query, Func<string, List<Target>> find)
    {
        var mark = query.LastIndexOf('#');
        if (mark <= 0 || !int.TryParse(query[(mark + 1)..], CultureInfo.InvariantCulture, out var number)) return find(query);
        return [.. find(query[..mark].TrimEnd()).Skip(number - 1).Take(1)];
    }

    /// <summary>Those that most closely belong to a thing. None if they are its neighbours' in a list.</summary>
    private static List<Target> FindNear(SceneObject anchor, List<Target> all)
    {
        var screen = ScreenCheck.ScreenOf(anchor);
        List<string> way = [];
        SceneObject? part = null;
        for (var around = anchor; around is not null; (part, around) = (around, around == screen ? null : around.Parent))
        {
            var near = all.FindAll(target => target.Thing.IsWithin(around));
            if (near.Count > 0) return part is null ? near : near.FindAll(target => !around.Children.Any(child => target.Thing.IsWithin(child) && IsLike(child)));
            way.Insert(0, around.Name);
        }
        return [];

        // another card of the same kind has its own anchor in the same place
        bool IsLike(SceneObject other) => other.Name == way[0]
            && way.Skip(1).Aggregate((SceneObject?)other, static (at, name) => at?.Children.FirstOrDefault(child => child.Name == name)) is not null;
    }

    private string Describe(Target key, List<Sight> texts)
    {
        var caption = string.Join(" | ", texts.Where(key.Parts.Contains).Select(text => Flatten(text.Text)));
        if (caption.Length == 0 && key.Box.Width < Screen.Size.X / 2)
            caption = key.Parts.Select(part => (part.Graphic as Image)?.Sprite?.Name).LastOrDefault(name => name is not null) ?? "";
        return $"[{caption}]  {_names.GetBest(key.Thing)}{(key.Thing.Get<Control>() is { IsInteractable: false } ? " (off)" : "")}";
    }

    private List<Target> FindAll(string query)
    {
        var words = Flatten(Texts.Has(query) ? new Label { Text = Texts.Translate(query) }.PlainText : query);
        var texts = _survey.Sights.Where(sight => sight is { Text.Length: > 0, IsPainted: true }
            && Flatten(sight.Text).Contains(words, StringComparison.OrdinalIgnoreCase))
            .ToLookup(text => Flatten(text.Text).Length == words.Length, text => new Target(text.Object, [text], _survey.IsInView(text)));
        List<Target>[] ranks = [Sort(texts[true]), Sort(FindNamed(query)), Sort(texts[false].Where(text => HasWords(Flatten(text.Parts[0].Text), words)))];
        return [.. ranks.SelectMany(rank => rank).OrderByDescending(target => target.IsInView).DistinctBy(target => target.Thing)];
    }

    /// <summary>"5" is not to be found in "150", nor "OK" in "Look".</summary>
    private static bool HasWords(string text, string words) => Regex.IsMatch(
        text, $"(?<![a-z0-9]){Regex.Escape(words)}(?![a-z0-9])", RegexOptions.IgnoreCase);

    private IEnumerable<Target> FindNamed(string name)
    {
        HashSet<SceneObject> shown = [];
        foreach (var sight in _survey.Sights)
            for (var at = sight.Object; at is not null && shown.Add(at); at = at.Parent)
                if (_names.IsCalled(at, name) && Find(at) is { } target) yield return target;
    }

    private static List<Target> Sort(IEnumerable<Target> targets) =>
    [
        .. targets.GroupBy(target => ScreenCheck.ScreenOf(target.Thing)).OrderByDescending(screen => screen.First().Parts[0].Depth)
            .SelectMany(screen => screen.OrderByDescending(target => MathF.Round(target.Box.Center.Y / 8)).ThenBy(target => target.Box.X)),
    ];
}
