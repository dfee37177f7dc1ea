/*
 * Holds the scene objects of one area's mark and fills them from that area's data. SetupData
 * writes the unlock level to the label and to the shield's tooltip, and for an area of the world
 * it also shows or hides the mark. For an area known only from the configuration it leaves
 * visibility as it was. LevelMarkerObject and TextObject must be set before these calls, while the
 * clouds may be missing.
 */
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Model;

namespace Client.Country;

public sealed partial class LevelMarkersContainer
{
    /// <summary>The clouds and the border that hide one area.</summary>
    public sealed class LevelMarker
    {
        public SceneObject? CloudSceneObject;

        /// <summary>Its shape, which is dimmed while the player builds.</summary>
        public Mesh? Ground;
        public SceneObject LevelMarkerObject = null!;
        public AnimParams Params = new();
        public Label TextObject = null!;

        public void Toggle(bool state)
        {
            ToggleShield(state);
            CloudSceneObject?.SetActive(state);
        }

        /// <summary>
        /// Leaves the clouds as they are, so the shield and its number can go while the area stays
        /// covered.
        /// </summary>
        public void ToggleShield(bool state)
        {
            LevelMarkerObject.SetActive(state);
            TextObject.Object.SetActive(state);
        }

        public void SetupData(SandboxAreaData area)
        {
            ShowLevel(area.GetUnlockLevel());
            Toggle(!area.Unlocked);
        }

        /// <summary>An area that the world doesn't have yet.</summary>
        public void SetupData(Parameters.AreaParameters areaParams) => ShowLevel(areaParams.PlayerLevelRequirement);

        private void ShowLevel(int level)
        {
            TextObject.Text = $"{level}";
            // Looks through inactive objects too, because the level is written before Toggle and
            // the shield may still be hidden then.
            if (LevelMarkerObject.GetFirstBelow<LockedAreaTextProvider>(evenInactive: true) is { } tooltip) tooltip.Level = level;
        }

        /// <summary>How the clouds leave when the area opens.</summary>
        public sealed class AnimParams
        {
            /// <summary>Seconds.</summary>
            public float Duration = 5;
            public Ease PositionEase = Ease.InSine;
            public Ease ScaleEase = Ease.InSine;
            public Vector3 ToPosition = new(300, 0, 0);
            public Vector3 ToScale = Vector3.One;
        }
    }
}
