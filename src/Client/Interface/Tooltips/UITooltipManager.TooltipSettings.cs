using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Interface.Tooltips;

public sealed partial class UITooltipManager
{
    [Authored]
    public sealed class TooltipSettings
    {
        /// <summary>The tooltip opens on the other side when that is towards the middle of the screen.</summary>
        public bool DynamicAnchoring;

        public bool ClampToScreen = true;
        public UIScreenAnchor ScreenAnchor = UIScreenAnchor.Object;
        public UIPivot Pivot = UIPivot.Top;

        /// <summary>In pixels.</summary>
        public Vector2 Offset;

        /// <summary>Seconds for which the target must be held.</summary>
        public float ShowTimer;

        public UIAudioTypes ShowClip = UIAudioTypes.Tap;
    }
}
