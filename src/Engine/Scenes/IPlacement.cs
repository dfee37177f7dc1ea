namespace Engine.Scenes;

/// <summary>Says where its object stands below its parent. Rectangles do, because their place follows the size of the parent's.</summary>
internal interface IPlacement
{
    Vector3 LocalPosition { get; set; }

    /// <summary>The object was switched on or off, or got another parent or another place among its siblings.</summary>
    void TreeChanged();
}
