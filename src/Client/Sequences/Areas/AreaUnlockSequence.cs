/*
 * Plays the opening of an area as a fixed chain of steps. Control is taken away first, then the
 * area is unlocked and the camera flies to it, and there the cities, clouds and factories have
 * their turn before control returns. StartSequence clears the screen before the chain begins;
 * CompleteSequence brings the interface back and asks whether a level-up is due.
 */
using Client.Cameras;
using Client.Flows;
using Client.Hud;
using Client.Overlays;
using Client.Placement;
using Client.Sequences.Steps;
using Client.Tutorial;
using Simulation.Model;
using Simulation.Players;

namespace Client.Sequences.Areas;

/// <summary>Flies to an area that the company's level opens, and lifts its clouds. The server opens it by itself.</summary>
public sealed class AreaUnlockSequence : BaseGameplaySequence
{
    public AreaUnlockSequence(SandboxAreaData area, CameraAnimation.AnimationParams animParams, UICinematicMode cinematicMode, UIInputBlocker inputBlocker)
    {
        // Of the flight's parameters only the target is replaced; speed, zoom and easing stay as
        // the caller gave them.
        Area = area;
        Steps =
        [
            new PlayerControlBlock(inputBlocker),
            new BlackBars(cinematicMode, true),
            new SequenceCallback(area.Unlock),
            // Before the flight, which would stop at the old bounds.
            new SequenceCallback(static () => CameraScript.Instance.UpdateCameraBounds()),
            new CameraAnimation(animParams with { ToPosition = area.Bounds.Center }),
            new EnableCities(area),
            new FadeClouds(area),
            new CreateSandboxChildFacilities(area),
            new BlackBars(cinematicMode, false),
            new PlayerControlReturn(inputBlocker),
        ];
    }

    public SandboxAreaData Area { get; }

    public override void StartSequence()
    {
        // All this precedes the base call, which already runs the first steps.
        UIOverlayManager.Current?.ClearSelection();
        BackButtonManager.SetDefaultState();
        Hud?.ToHideHUD(HUDFlags.All);
        UIOverlayManager.Current?.Hide();
        base.StartSequence();
    }

    public override void CompleteSequence()
    {
        base.CompleteSequence();
        // The base call may have started the next queued sequence, and then the HUD stays hidden
        // for it.
        if (!GameSequenceManager.IsExecuting) Hud?.ToShowHUD(HUDFlags.All);
        PlacementController.Current?.UpdateAreaQuads();
        if (UIOverlayManager.Current is { } overlays)
        {
            overlays.Show();
            overlays.Sort();
            overlays.DoElementActionsAll(refresh: true, checkVisibility: true, updateVisibility: true);
        }

        // Asked only after the base call has released the stage.
        PlayerData.Client?.TryBeginLevelUpSequence();
        TutorialTrigger.OnAreaUnlockCompleted?.Invoke();
    }
}
