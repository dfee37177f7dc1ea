using Engine.Interface;
using Engine.Tweening;

namespace Client.Hud.Prompts;

/// <summary>Drifts to its place while it appears, stays a while, and drifts on while it fades.</summary>
public abstract class UIPrompt : UIPromptBase
{
    /// <summary>The part that drifts.</summary>
    public UiRect Container = null!;

    /// <summary>The number by which a later request finds the view that showed it last; 0 is nobody's.</summary>
    public int HashID;

    protected Sequence? MySequence { get; set; }

    public abstract void SetAndShow(
        Vector3 position, string text, bool isWorld, bool updatePos, MoveDirection direction, float showDuration, float fadeDuration,
        Vector2 moveAmount, float fontSize, int hashID, bool useBackground);

    public Vector2 GetStartPosition() => -GetEndPosition();

    public Vector2 GetEndPosition() => Direction switch
    {
        MoveDirection.Up => new(0, MoveAmount.Y),
        MoveDirection.Down => new(0, -MoveAmount.Y),
        MoveDirection.Left => new(-MoveAmount.X, 0),
        MoveDirection.Right => new(MoveAmount.X, 0),
        _ => Vector2.Zero,
    };

    public void ForceEnd() => MySequence?.Complete();

    /// <summary>Puts it where its movement begins.</summary>
    protected abstract void OnShowStart();

    protected void OnEnd()
    {
        Object.SetActive(false);
        MySequence = null;
    }
}
