/*
 * Switches the simulation between normal and faster speed and shows which one holds. A click sends
 * the opposite of the sandbox's current state, and UpdateIcon then draws the key from the sandbox,
 * as the button keeps no state of its own for the speed. Other code that changes the speed reaches
 * it through the static OnUpdateIcon, and the end of a load through OnLoadEnd, both hooked up only
 * while the button is enabled.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Services.Analytics;
using Client.Startup;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Model;

namespace Client.Tutorial;

/// <summary>Lets time run faster while the guided start waits for a delivery.</summary>
public sealed class FastForwardButton : CustomButton
{
    public Key Key = null!;
    public Image Icon = null!;
    public Color BaseColor = Color.White, PressedColor = Color.White, HighlightColor = Color.White;
    public Color DisabledColor = new(0.5f, 0.5f, 0.5f, 1);
    public bool UseHighlight;

    /// <summary>Called by whoever else changes the speed.</summary>
    public static Action? OnUpdateIcon { get; private set; }

    public static FastForwardButton Create(Spot place)
    {
        var key = Key.CreateSquare(place, Tone.Blue, "FastForward").Filling().WithName("Tutorial/FAST_FORWARD");
        var button = Wear(key.Button, new FastForwardButton { Key = key, Icon = key.Sign });
        button.OnClick.Bind(button.FastForwardToggle);
        return button;
    }

    /// <summary>While time runs faster it stays pressed. Its sign shows what a click would bring.</summary>
    public void UpdateIcon()
    {
        // The button can be enabled before there is a world; OnLoadEnd calls this again later.
        if (SandboxData.Client is not { } sandbox) return;

        Key.IsChosen = sandbox.FasterSimulation;
        var icon = sandbox.FasterSimulation ? IconNames.tutorialFastForwardInactive : IconNames.tutorialFastForwardActive;
        Key.ShowSign(AssetManager.Instance.Graphic.GetIcon(icon));
    }

    public void FastForwardToggle()
    {
        // Needs a world, unlike UpdateIcon. Worked out once, so that the event and the analytics
        // get the same value.
        var isFaster = !SandboxData.Client!.FasterSimulation;
        SandboxData.Client.SendEvent.SetFasterSimulationState(isFaster);
        AnalyticsManager.ToggleFasterSimulation(isFaster);
        UpdateIcon();
    }

    public override void SetInteractable(bool interactable)
    {
        base.SetInteractable(interactable);
        Icon.Color = interactable ? BaseColor : DisabledColor;
    }

    public override void SetHasEntered(bool entered)
    {
        base.SetHasEntered(entered);
        // With UseHighlight off, as by default, entering and leaving don't touch the colour.
        if (UseHighlight) Icon.Color = entered ? HighlightColor : BaseColor;
    }

    public override void OnPress()
    {
        base.OnPress();
        Icon.Color = PressedColor;
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Icon.Color = hasEntered ? HighlightColor : BaseColor;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Assigned, not added, so only the button enabled last is told.
        OnUpdateIcon = UpdateIcon;
        GameLoader.OnLoadEnd += UpdateIcon;
        // The speed may have changed while the button was disabled and heard neither call.
        UpdateIcon();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Takes out only this button's own handler: if another button has taken its place since,
        // that one stays.
        OnUpdateIcon -= UpdateIcon;
        GameLoader.OnLoadEnd -= UpdateIcon;
    }
}
