using Engine.Scenes;
using Simulation.Collision;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Client.Spare;

/// <summary>Shows a developer what stands in the collision index, cell by cell.</summary>
public sealed class CollisionTreeVisualizer : Component
{
    private static readonly Color Yellow = new(1, 0.92156863f, 0.015686275f);

    public bool LocalServer { get; set; }
    public ColliderDataLayer Layer { get; set; } = ColliderDataLayer.Everything;

    /// <summary>How small the cells are, from whole map to single places.</summary>
    public int DepthRangeStart { get; set; }
    public int DepthRangeEnd { get; set; } = 100;

    /// <summary>Whether there was anything to draw in the cell or below.</summary>
    public bool Visualize(Quadtree<SandboxDataChildEntity>.Branch branch, List<int> layers, int currentDepth, Color color)
    {
        var isAny = false;
        if (currentDepth >= DepthRangeStart)
            foreach (var layer in layers)
                foreach (var item in branch.GetLeaves(layer))
                {
                    item.Collider.DebugDraw(Yellow);
                    isAny = true;
                }
        if (currentDepth + 1 >= DepthRangeEnd) return isAny;
        foreach (var child in branch.Branches) isAny |= Visualize(child, layers, currentDepth + 1, color);
        return isAny;
    }

    protected override void OnFrame()
    {
        if (SandboxData.Client?.Colliders is not { } colliders) return;
        var color = new Color(Dice.Shared.Value, Dice.Shared.Value, Dice.Shared.Value);
        Visualize(colliders.Tree.Root, Colliders.SeparateLayers(Layer), 0, color);
    }
}
