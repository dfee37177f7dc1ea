/*
 * Registers a template under a building's name, made of one model picked by the words in that
 * name, and loads it back through Templates. Model and scale are chosen at once, but the chosen
 * model is loaded only when the template's builder runs.
 */
using Engine.Drawing;
using Engine.Scenes;
using Engine.Storage;

namespace Client.Views;

/// <summary>Until a building has a look of its own, the nearest model stands in for it.</summary>
internal static class StandIns
{
    private const string Houses = "farm", Nothing = "";

    /// <summary>
    /// Order matters, as the first entry whose word occurs in the name wins: "farm-house" meets
    /// "farm" before "house" and gets scale 0.85, not 0.4.
    /// </summary>
    private static readonly (string Word, string Model, float Scale)[] Nearest =
    [
        ("loading-station", Nothing, 1), ("orchard", "farm", 0.85f), ("farm", "farm", 0.85f), ("fishery", "warehouse", 0.85f), ("salt", "warehouse", 0.85f),
        ("storage", "warehouse", 0.85f), ("industrial", "warehouse", 0.85f), ("retail", "warehouse", 0.85f), ("gas-station", "fuel station", 0.85f), ("bus-stop", "bus stop", 0.85f),
        ("seaport", "quay", 1), ("street-lamp", "palm", 0.4f), ("oak", "tree 0", 1), ("birch", "tree 1", 1), ("fir", "fir 0", 1), ("garden", "tree 2", 1), ("square", "fountain", 1),
        ("cottage", Houses, 0.4f), ("house", Houses, 0.4f), ("tower", "factory", 0.4f), ("shop", "warehouse", 0.4f), ("terrace", "warehouse", 0.4f), ("hall", "factory", 0.4f),
    ];

    /// <summary>None where there are no models at all.</summary>
    public static SceneObject? Build(string name)
    {
        if (Resources.Load<Model>("factory") is not { } factory) return null;
        // Without a match Array.Find returns a default tuple, whose Word is null, and the factory
        // at 0.85 is taken.
        var (_, model, scale) = Array.Find(Nearest, entry => name.Contains(entry.Word, StringComparison.Ordinal)) is { Word: not null } found ? found : ("", "factory", 0.85f);
        Templates.Register(name, () =>
        {
            var look = new SceneObject(name);
            var part = new SceneObject("stand-in", look) { LocalScale = Vector3.One * scale };
            // An entry marked Nothing keeps its renderer without a model; a model that fails to
            // load becomes the factory.
            part.Add<ModelRenderer>().Model = model == Nothing ? null : Resources.Load<Model>(model) ?? factory;
            return look;
        });
        return Templates.Load(name);
    }
}
