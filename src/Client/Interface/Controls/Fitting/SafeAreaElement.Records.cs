using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls.Fitting;

public sealed partial class SafeAreaElement
{
    public readonly record struct Anchors(Vector2 AnchorMin, Vector2 AnchorMax);

    /// <summary>Stretched over the width (H) or the height (V); fastened left, right, at the top or the bottom.</summary>
    public readonly record struct Corner(bool H = false, bool V = false, bool L = false, bool R = false, bool T = false, bool B = false);

    /// <summary>A child that reaches back out to the edges of the screen.</summary>
    [Authored]
    public sealed class IgnoreSafeAreaElement
    {
        public bool UseCustomAnchor;
        public AnchorPresets AnchorPreset;
        public UiRect RectTransform = null!;

        /// <summary>0 stays inside, 1 reaches the edges.</summary>
        public float Strength;

        public UiRect ParentRectTransform => RectTransform.Parent!;
        public float Width => RectTransform.Width;
        public float Height => RectTransform.Height;
        public float ParentWidth => ParentRectTransform.Width;
        public float ParentHeight => ParentRectTransform.Height;
    }
}
