/*
 * Checks each frame whether the aspect of the picture or of its parent has changed, and if so
 * fills the parent and stretches one axis.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Lets the picture beside it reach beyond its parent along the axis on which it is the longer one.</summary>
public sealed class UIMatchAspectToRect : Component
{
    private float _lastModImg = float.MinValue, _lastModParent = float.MinValue;

    public Image Image => field ??= Get<Image>()!;
    public UiRect RectTransform => Image.Rect;
    public UiRect ParentRectTransform => RectTransform.Parent!;

    public void HandleScaling(bool forceUpdate)
    {
        if (Image.Sprite is null) return;
        Vector2 picture = UiBackend.Pictures.GetSize(Image.Sprite), parent = ParentRectTransform.Size;
        // A height of zero would make the divisions below meaningless.
        if (picture.Y <= 0 || parent.Y <= 0) return;
        float imageAspect = picture.X / picture.Y, parentAspect = parent.X / parent.Y;
        // Only aspects are compared: a parent that grows but keeps its aspect counts as unchanged
        // unless forceUpdate is set.
        if (imageAspect == _lastModImg && parentAspect == _lastModParent && !forceUpdate) return;

        (_lastModImg, _lastModParent) = (imageAspect, parentAspect);
        RectTransform.Fill();
        // Aspect 2 in a parent of aspect 1 makes the width 2 - 1 + 1 = 2 times the parent's.
        if (imageAspect < parentAspect) RectTransform.Height = parent.Y * (parentAspect - imageAspect + 1);
        else RectTransform.Width = parent.X * (imageAspect - parentAspect + 1);
    }

    protected override void OnFrame() => HandleScaling(forceUpdate: false);
}
