using Art.Models.Fleet;
using Engine.Drawing;
using Engine.Scenes;

namespace Art.Models;

/// <summary>Hands the catalog's models to the game as templates: "model/heron-2".</summary>
public static class ModelTemplates
{
    private const string Folder = "model/";

    private static bool _isDone;

    /// <summary>Only the first call counts.</summary>
    public static void Register()
    {
        if (_isDone) return;
        _isDone = true;
        foreach (var (name, exhibit) in ModelBook.Exhibits) Templates.Register(Folder + name, () => Build(name, exhibit));
        foreach (var vehicle in FleetBook.Names) Templates.Register($"{Folder}loads-{vehicle}", () => FleetExhibits.BuildLoads(vehicle));
    }

    /// <summary>A place of the model in the world's directions: there the nose points along Z.</summary>
    public static Engine.Values.Vector3 ToWorld(Vector3 place) => new(place.Z, place.Y, place.X);

    private static SceneObject Build(string name, Exhibit exhibit)
    {
        var root = new SceneObject(name) { LocalScale = Engine.Values.Vector3.One * exhibit.Scale };
        // older models of previews have some of these names too
        Show(root, ModelBook.Make(Folder + name, exhibit.Make, exhibit.Light)).IsTravelling = exhibit.IsTravelling;
        exhibit.Furnish?.Invoke(root);
        return root;
    }

    public static ModelRenderer Show(SceneObject thing, Model model)
    {
        var renderer = thing.Add<ModelRenderer>();
        renderer.Model = model;
        return renderer;
    }
}
