/*
 * Keeps one BorderRenderer for each shape and switches them on and off together. Create builds the
 * strips and leaves them hidden until Toggle shows them; both do nothing while no instance is
 * alive.
 */
using Engine.Scenes;
using Simulation.Collision;

namespace Client.Country;

/// <summary>Draws the outlines that bound where anything can be built, while the player builds.</summary>
public sealed class BorderColliders : SceneSingleton<BorderColliders>
{
    private const float Above = 0.15f; // metres over the ground

    private readonly List<BorderRenderer> _borderRenderers = [];

    /// <summary>Draws the last outline itself; the others get copies.</summary>
    public BorderRenderer Template = null!;

    public static void Create(List<Shape> shapes)
    {
        if (!Instance.IsAlive()) return;
        Instance.CreateBorders(shapes);
        Instance.HideBorders();
    }

    public static void Toggle(bool visible)
    {
        if (!Instance.IsAlive()) return;
        if (visible) Instance.ShowBorders();
        else Instance.HideBorders();
    }

    public void CreateBorders(List<Shape> shapes)
    {
        // Without this, the copies made for an earlier list would stay in the scene.
        ClearExisting();
        for (var i = 0; i < shapes.Count; i++)
        {
            var border = i == shapes.Count - 1 ? Template : Template.Copy(Object);
            // The offset puts the whole strip on one side of the outline, and InverseCheck picks
            // which.
            border.CenterOffset = shapes[i].InverseCheck ? 0.5f : -0.5f;
            border.Path = new([.. shapes[i].Points.Select(point => point with { Y = Above })], closed: true);
            // Setting Path builds nothing by itself, so the mesh is made once offset and path are
            // both set.
            border.CreateMesh();
            _borderRenderers.Add(border);
        }
    }

    public void ClearExisting()
    {
        foreach (var border in _borderRenderers)
            if (border != Template) border.Object.Destroy();
        _borderRenderers.Clear();
    }

    public void ShowBorders() => SetBorders(true);
    public void HideBorders() => SetBorders(false);

    private void SetBorders(bool visible)
    {
        foreach (var border in _borderRenderers) border.Object.SetActive(visible);
    }
}
