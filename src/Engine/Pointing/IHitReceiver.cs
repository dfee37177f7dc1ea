namespace Engine.Pointing;

/// <summary>Finds what a pointer hits: a canvas its elements, a camera the things of the world. Register it with <see cref="Pointer.Receivers"/>.</summary>
public interface IHitReceiver
{
    /// <summary>Receivers over the picture of all cameras are hit before it.</summary>
    bool IsOnScreen { get; }

    /// <summary>The order of the canvas or the camera: the higher, the later drawn and the sooner hit.</summary>
    int Order { get; }

    /// <summary>Adds everything under the pixel that takes hits, topmost first.</summary>
    void Collect(Vector2 point, List<PointerHit> hits);
}
