namespace Client.Interface.Controls;

/// <summary>Has an opacity and a size for each thing that the pointer does to it.</summary>
public abstract class ReactingButton : CustomButton
{
    public float defaultAlpha = 1, highlightedAlpha = 0.6f, disabledAlpha = 0.3f;
    public Vector2 defaultScale = Vector2.One, minScale = Vector2.One, maxScale = Vector2.One;

    public override void SetHasEntered(bool entered)
    {
        base.SetHasEntered(entered);
        if (entered) Show(defaultAlpha, maxScale);
    }

    public override void OnPress()
    {
        base.OnPress();
        Show(highlightedAlpha, minScale);
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Show(defaultAlpha, defaultScale);
    }

    protected abstract void Show(float alpha, Vector2 scale);
}
