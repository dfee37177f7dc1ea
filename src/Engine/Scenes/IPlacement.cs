namespace Engine.Scenes;

/// <summary>Says where its object stands below its parent. Rectangles do, because their place follows the size of the parent's.</summary>
internal interface IPlacement
{
    Vector3 LocalPosition { get; set; }
}
