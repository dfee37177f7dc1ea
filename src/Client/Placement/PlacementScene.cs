using Client.Placement.Buildings;
using Client.Placement.Roads;
using Client.Widgets;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Placement;

/// <summary>The part of the map's scene that shows while the player builds.</summary>
public static class PlacementScene
{
    /// <summary>Flat on the ground, a metre each way.</summary>
    internal static readonly Mesh Square = new("square")
    {
        Vertices = [new(-0.5f, 0, -0.5f), new(-0.5f, 0, 0.5f), new(0.5f, 0, 0.5f), new(0.5f, 0, -0.5f)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    public static void Build()
    {
        var placement = new SceneObject("Placement");
        placement.Add(new PlacementController
        {
            Indicator = PlacementIndicator.Create(placement),
            AreaBorderMaterial = Ink("closed area", Palette.Of(Tone.Navy).WithAlpha(0.2f), order: 0),
            CollisionHighlightMaterial = new("in the way") { Color = new Color32(0xFF, 0x50, 0x40) },
        });
        RoadBuildNodeTappingScript.Create(new SceneObject("Road tool"));
    }

    /// <summary>As bright by night as by day, and in colour on a grey map.</summary>
    internal static Material Ink(string name, Color color, int order)
    {
        var ink = new Material(name) { Surface = Surface.Ink, Color = color, Order = order };
        ink.Values.Set(Shading.GrayoutSwitch, 0);
        return ink;
    }

    internal static MeshRenderer AddFlat(SceneObject parent, string name, Mesh? mesh, Material material) =>
        new SceneObject(name, parent).Add(new MeshRenderer { Mesh = mesh, Material = material, CastsShadow = false, ReceivesShadow = false });
}
