/*
 * Builds a pile from copies of a template and shows as many as VisibleCount asks.
 * GenerateStackSceneObjects must be called to make the copies; OnFrame then switches them when the
 * count changes.
 */
using Client.Interface.Tooltips;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Copies of something behind each other, so that it looks like a pile.</summary>
public sealed class UISceneObjectStack : Component
{
    public SceneObject Template = null!;
    public Vector2 OffsetPerElement, OffsetVariance;
    public int MaxStackCount;
    public int VisibleCount = 1;

    /// <summary>
    /// The count last applied; -1 makes the next frame apply it afresh, as new copies need.
    /// </summary>
    private int _lastVisibleCount = -1;

    /// <summary>Makes the copies, the one that lies farthest off first.</summary>
    public void GenerateStackSceneObjects()
    {
        Object.DestroyChildren();
        // Counts down so that the nearest copy becomes the last child.
        for (var place = MaxStackCount; place >= 1; place--)
        {
            var copy = Template.Copy(Object).GetOrAdd<UiRect>();
            (copy.Rotation, copy.Scale) = (Quaternion.Identity, Vector3.One);
            UIHelpers.SetAnchoring(copy, UIAnchors.CenterAll);
            copy.AnchoredPosition = OffsetPerElement * place + OffsetVariance * new Vector2(Dice.Shared.Value, Dice.Shared.Value);
        }
        _lastVisibleCount = -1;
    }

    protected override void OnFrame()
    {
        if (VisibleCount == _lastVisibleCount) return;
        _lastVisibleCount = VisibleCount;
        var copies = Object.Children;
        // Counts from the end: of 5 copies with VisibleCount 2, only indices 3 and 4 show, the
        // nearest two.
        for (var i = 0; i < copies.Count; i++) copies[i].SetActive(copies.Count - i <= VisibleCount);
    }
}
