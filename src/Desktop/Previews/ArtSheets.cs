using Art.Modelling;
using Art.Models;
using Art.Models.Fleet;
using Art.Pictures;
using Client.Widgets;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;

namespace Desktop.Previews;

/// <summary>All models and all pictures of things side by side: whoever makes a new one looks here whether it belongs to the family.</summary>
internal static class ArtSheets
{
    private const int Columns = 9;
    private const float Cell = 18, RowCell = 23; // metres

    [Preview("models")] public static void ShowModels() => ShowModels(Daylight.Day);
    [Preview("models-night")] public static void ShowModelsByNight() => ShowModels(Daylight.Night);

    [Preview("people")]
    public static void ShowPeople() =>
        ShowPictures([.. Speakers.All.Keys.SelectMany(name => Enum.GetNames<Gesture>().Select(gesture => $"{name}-{gesture.ToLowerInvariant()}"))], 7);

    /// <summary>Money, gifts and portraits; the other sheets show what the catalog names.</summary>
    [Preview("things")]
    public static void ShowThings() =>
        ShowPictures([.. Things.Names.Where(name => !ModelBook.Exhibits.ContainsKey(name) && !Speakers.All.ContainsKey(name.Split('-')[0]))], 10);

    [Preview("goods")] public static void ShowGoods() => ShowPictures([.. GoodsBook.Exhibits().Select(good => good.Name)], 12);

    [Preview("vehicles")] public static void ShowVehicles() => ShowPictures([.. FleetBook.Names.Select(name => name + "-1")], 9);

    /// <summary>Every sixth vehicle on each of its levels.</summary>
    [Preview("vehicle-levels")]
    public static void ShowLevels() =>
        ShowPictures([.. FleetBook.Names.Where((_, i) => i % 6 == 0).SelectMany(name =>
            Enumerable.Range(1, FleetExhibits.VehicleLevels).Select(level => $"{name}-{level}"))], 8);

    [Preview("ships")]
    public static void ShowShips() =>
        ShowPictures([.. ShipBook.Names.SelectMany(name => Enumerable.Range(1, FleetExhibits.ShipLevels).Select(level => $"{name}-{level}"))], 8);

    /// <summary>Each must still be known at 32 pixels, without its name.</summary>
    private static void ShowPictures(string[] names, int columns)
    {
        var canvas = MakeCanvas();
        var ground = Part.Picture(canvas, "white").Filling();
        (ground.KeepsAspect, ground.Color) = (false, new Color32(0xD9, 0xEC, 0xF9));
        int rows = (names.Length + columns - 1) / columns;
        float wide = 1880f / columns, high = 1060f / rows, size = MathF.Min(wide - 12, high - 44);
        for (int i = 0; i < names.Length; i++)
        {
            float x = 20 + i % columns * wide, y = 10 + i / columns * high;
            Part.Picture(canvas, $"thing/{names[i]}").At(Alignment.UpperLeft, x, y, size, size);
            Part.Picture(canvas, $"thing/{names[i]}").At(Alignment.UpperLeft, x, y + size + 4, 32, 32);
            TextStyle.CardName.Write(canvas, names[i]).At(Alignment.UpperLeft, x + 38, y + size + 6, wide - 44, 30);
        }
    }

    private static void ShowModels(Daylight light)
    {
        var root = new SceneObject("models");
        light.Show();
        new SceneObject("sun", root) { Forward = -light.Sun }.Add<Sun>();
        int rows = (ModelBook.Names.Count() + Columns - 1) / Columns;
        float distance = MathF.Max(285, rows * RowCell * 2.2f);
        var camera = new SceneObject("camera", root) { LocalPosition = new(0, distance * 0.73f, distance * -0.68f) }.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (20.6f, 1, distance * 2);
        camera.Object.LookAt(default);

        var pad = new Model("pad", Pad().ToMesh("pad"), Pad().ToMesh("pad"));
        int i = 0;
        foreach (var name in ModelBook.Names)
        {
            var at = new Vector3((i % Columns - (Columns - 1) / 2f) * Cell, 0, ((rows - 1) / 2f - i / Columns) * RowCell);
            Stand(root, pad, at);
            // sizes are known once the first mesh has arrived
            Stand(root, ModelBook.Find(name)!, at).Object.Add<Fitting>();
            i++;
        }
    }

    private static Shape Pad() => new Shape().Raise(Polygon.Ring(0, 0, 8, 28), -0.5f, 0, Paint.Lawn, 0.3f).WithoutUnderside().ToWorld();

    private static ModelRenderer Stand(SceneObject root, Model model, Vector3 at)
    {
        var renderer = new SceneObject(model.Name, root) { LocalPosition = at, LocalRotation = Engine.Values.Quaternion.Euler(0, 118, 0) }.Add<ModelRenderer>();
        renderer.Model = model;
        return renderer;
    }

    private static SceneObject MakeCanvas()
    {
        var canvas = new SceneObject("things");
        canvas.Add<UiRect>();
        canvas.Add<UiCanvas>();
        return canvas;
    }

    /// <summary>Brings every model to the same size, and into the middle.</summary>
    private sealed class Fitting : Component
    {
        private Engine.Values.Vector3 _at;

        protected override void OnStart() => _at = Object.LocalPosition;

        protected override void OnFrame()
        {
            var bounds = Get<ModelRenderer>()!.Model!.Bounds;
            if (bounds.Extents.Length == 0) return;
            float scale = 8 / bounds.Extents.Length;
            var middle = bounds.Center;
            middle.Y = MathF.Max(0, bounds.Min.Y); // what hangs in the air comes down
            Object.LocalScale = Engine.Values.Vector3.One * scale;
            Object.LocalPosition = _at - Object.LocalRotation * (middle * scale);
        }
    }
}
