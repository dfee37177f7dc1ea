/*
 * Makes a close button in two looks. Create wears a red key; CreateBare adds a plain image that
 * Init gives a cross, and whose opacity then follows the state: 0.4 at rest, 0.5 while pressed and
 * 0.3 when disabled. Look decides whether the button draws its cross itself.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Spare;

/// <summary>The cross that closes a panel: the red key, or a faint bare cross for a note on paper.</summary>
public sealed class UICloseButton : CustomButton
{
    public const float CrossDefaultAlpha = 0.4f, CrossLitAlpha = 0.5f, CrossFadedAlpha = 0.3f;

    public Image CrossIcon = null!;

    public static UICloseButton Create(Spot parent) => Create(Key.CreateSquare(parent, Tone.Red, "CloseThick").Sized(52, 50));

    /// <summary>On the red key that a frame has already.</summary>
    public static UICloseButton Create(Key key) => Wear(key.Button, new UICloseButton { CrossIcon = key.Sign });

    public static UICloseButton CreateBare(Spot parent)
    {
        var cross = Part.Add<Image>(parent, "close").Sized(32, 32);
        var button = new UICloseButton { CrossIcon = cross, canvasGroup = cross.Object.Add<UiGroup>() };
        return cross.Object.Add(button);
    }

    public override void Init()
    {
        base.Init();
        // A button with a Look has its picture already, so neither sprite nor tint is set.
        if (!IsAssigned(CrossIcon, nameof(CrossIcon)) || Look is not null) return;
        var graphics = AssetManager.Instance.Graphic;
        (CrossIcon.Sprite, CrossIcon.Material) = (graphics.GetIcon(IconNames.CloseButton), graphics.GetMaterial(MaterialNames.FastUI));
        Tint(CrossDefaultAlpha);
    }

    public override void SetInteractable(bool interactable)
    {
        base.SetInteractable(interactable);
        Tint(interactable ? CrossDefaultAlpha : CrossFadedAlpha);
    }

    public override void SetHasEntered(bool entered)
    {
        base.SetHasEntered(entered);
        // Only entering tints; leaving changes nothing here, because rest and hover share one
        // opacity.
        if (entered) Tint(CrossDefaultAlpha);
    }

    public override void OnPress()
    {
        base.OnPress();
        Tint(CrossLitAlpha);
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Tint(CrossDefaultAlpha);
    }

    private void Tint(float alpha)
    {
        // The only place that colours the cross: it skips buttons with a Look and a cross that is
        // no longer alive.
        if (Look is null && CrossIcon.IsAlive()) CrossIcon.Color = Color.Black.WithAlpha(alpha);
    }
}
