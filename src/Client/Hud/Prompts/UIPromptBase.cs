using Client.Cameras;
using Engine.Scenes;

namespace Client.Hud.Prompts;

/// <summary>Where something that floats over the game stands, and how it drifts.</summary>
public abstract class UIPromptBase : Component
{
    public enum MoveDirection { None, Up, Down, Left, Right }

    public MoveDirection Direction { get; set; }
    public Vector2 MoveAmount { get; set; }
    public float ShowDuration { get; set; }
    public float FadeDuration { get; set; }

    /// <summary>A pixel of the screen, or a place in the world.</summary>
    public virtual Vector3 Position { get; set; }
    public virtual bool WorldOrigin { get; set; }

    /// <summary>The prompt is placed anew in each frame.</summary>
    public virtual bool UpdatePosition { get; set; }

    public float Duration => ShowDuration + 2 * FadeDuration;

    protected override void OnAfterWorld()
    {
        if (!UpdatePosition) return;

        if (!WorldOrigin) Object.Position = Position;
        else if (CameraScript.Current is { } view) Object.Position = (Vector2)view.MainCamera.WorldToScreen(Position);
    }
}
