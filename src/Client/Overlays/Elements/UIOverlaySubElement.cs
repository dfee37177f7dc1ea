namespace Client.Overlays.Elements;

/// <summary>A part that fits one kind of overlay.</summary>
public abstract class UIOverlaySubElement<T> : UIOverlaySubElementBase where T : UIOverlayElementBase
{
    /// <summary>The overlay that it belongs to; there before its own binding runs.</summary>
    protected T Overlay { get; private set; } = null!;

    public sealed override void SetOverlay(UIOverlayElementBase overlay) => SetOverlay(Overlay = (T)overlay);

    /// <summary>Takes what it shows at first.</summary>
    public virtual void SetOverlay(T overlay) => Refresh();
}
