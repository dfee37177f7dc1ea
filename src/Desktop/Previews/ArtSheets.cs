using Art.Modelling;
using Art.Models;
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

    /// <summary>Each must still be known at 32 pixels.</summary>
    [Preview("things")]
    public static void ShowThings()
    {
        var canvas = MakeCanvas();
        var ground = Part.Picture(canvas, "white").Filling();
        (ground.KeepsAspect, ground.Color) = (false, new Color32(0xD9, 0xEC, 0xF9));
        int i = 0;
        foreach (var name in Things.Names)
        {
            float x = 24 + i % 10 * 188, y = 24 + i / 10 * 250;
            Part.Picture(canvas, $"thing/{name}").At(Alignment.UpperLeft, x, y, 160, 160);
            Part.Picture(canvas, $"thing/{name}").At(Alignment.UpperLeft, x + 90, y + 170, 48, 48);
            Part.Picture(canvas, $"thing/{name}").At(Alignment.UpperLeft, x + 140, y + 178, 32, 32);
            TextStyle.CardName.Write(canvas, name).At(Alignment.UpperLeft, x, y + 180, 90, 30);
            i++;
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
