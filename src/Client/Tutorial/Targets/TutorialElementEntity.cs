/*
 * Wraps one target so that steps can mark it and wait for the player to click it. For marking,
 * AddPointerEffector stores the type, side and offset that ShowPointerWorld and ShowPointerLocal
 * use later, while ShowGlove pulses the target instead. For waiting, Arm enables and tags the
 * button and Listen hooks a handler to its click signals; the handler hides the indicator and,
 * depending on how it was armed, moves the tutorial to its next state. What is hooked up is also
 * registered with TutorialTrigger, to be undone with the module.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Overlays.Icons;
using Client.Shopping.Cards;
using Client.Tutorial.Pointers;
using Client.Views.Harbour;
using Client.Views.Roads;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial.Targets;

/// <summary>A target as the steps of a module handle it: they point at it, let it pulse, and wait for a click on it.</summary>
public sealed class TutorialElementEntity
{
    public const float PulseScale = 1.3f;

    private const string ArmedTag = "ConsoleBtn", RestingTag = "Untagged";

    private readonly Button? _btn;
    private readonly CustomButton? _customBtn;
    private bool _ignoreNextStage;
    /// <summary>
    /// Kept because ShowPointer asks for the effector again, as hiding may have removed the one
    /// that AddPointerEffector returned.
    /// </summary>
    private (TutorialPointerType Type, UIPivot Anchor, Vector2 Offset) _pointer;

    public TutorialElementEntity(ITutorial instance)
    {
        Instance = instance;
        // An ITutorial that isn't a Component has no scene object and is refused here.
        GetAsSceneObject = (instance as Component)?.Object
            ?? throw new ArgumentException("Instance was not able to cast into supported tutorial types!");
        _btn = GetAsSceneObject.Get<Button>();
        // The custom button is looked up only when there is no plain one, so a click isn't heard
        // through both.
        if (_btn is null) _customBtn = GetAsSceneObject.Get<CustomButton>();
    }

    /// <summary>Wraps a key that is registered under no name.</summary>
    public TutorialElementEntity(Button? button, CustomButton? customButton = null)
    {
        (_btn, _customBtn) = (button, customButton);
        // Instance stays null on this path, so the getters that go through As can't be used on
        // such an element.
        GetAsSceneObject = button?.Object ?? customButton?.Object ?? throw new ArgumentException("An element needs a button");
    }

    public ITutorial? Instance { get; }
    public SceneObject GetAsSceneObject { get; }
    public PointerEffector? PointerEffector { get; private set; }

    public PulseUpEffector? PulseEffector
    {
        get;
        set
        {
            field = value;
            // Whoever sets an effector thereby also arranges for the indicator to be hidden at the
            // next stage.
            TutorialTrigger.AssignCallBackOnNextStageRemove(HideIndicator);
        }
    }

    /// <summary>Runs once, at the next click that is waited for.</summary>
    public Action? OnBtnClickCallback { get; set; }

    public UIOverlaySubTransportable GetAsTransportable => As<UIOverlaySubTransportable>();
    public UIOverlaySubRequestShip GetAsShipTransportable => As<UIOverlaySubRequestShip>();
    public UIOverlayBoosterToggle GetAsBooster => As<UIOverlayBoosterToggle>();
    public RoadSpline GetAsRoad => As<RoadSpline>();
    public Seaport GetAsSeaport => As<Seaport>();
    public UIIAPElementTimed GetAsIAPTimed => As<UIIAPElementTimed>();
    public Vector3 EntityPosition => GetAsSceneObject.Position;

    private Component? ChosenButton => _btn.IsAlive() ? _btn : _customBtn;

    /// <summary>The key on a card of the shop does what the card does, so it counts as well.</summary>
    private IEnumerable<Signal> Clicks =>
        new[] { _btn?.Clicked, _customBtn?.OnClick, (Instance as UILoopListItemCard)?.PurchaseButton.Clicked }.OfType<Signal>();

    /// <summary>The next click ends the step, or with <paramref name="ignoreNextStage"/> only its indicator.</summary>
    public void AssignClickListener(bool ignoreNextStage)
    {
        _ignoreNextStage = ignoreNextStage;
        Arm(OnBtnEntityClick);
    }

    /// <summary>
    /// Leaves _ignoreNextStage as it is, so the click moves the tutorial on unless an earlier call
    /// has set the flag.
    /// </summary>
    public void OverrideAssignClickListener() => Arm(OnBtnEntityClick);
    public void AssignOnlyMyListener() => Arm(OnBtnEntityClick);

    public void AssignRemoveHighlightListener(bool ignoreNextStage)
    {
        _ignoreNextStage = ignoreNextStage;
        Arm(OnBtnEntityClickRemoveHighlight);
    }

    /// <summary>Listens to a thing on the map.</summary>
    public void AssignRaycastListener()
    {
        var isArmed = true;
        // ITutorial offers no way to take a listener off, so the flag mutes it once the module is
        // undone.
        TutorialTrigger.UndoWithModule(() => isArmed = false);
        Instance?.AssignListener(() =>
        {
            if (isArmed) OnRayEntityClick();
        });
    }

    /// <summary>Every click ends a step.</summary>
    public void AddButtonListener() => Listen(OnButtonClick);

    public PointerEffector AddPointerEffector(TutorialPointerType type, UIPivot anchor, Vector2 offset)
    {
        // The pointer takes its effector with it, and that may be the one which is wanted here.
        TutorialPointerManager.Current?.Hide();
        _pointer = (type, anchor, offset);
        TutorialTrigger.AssignCallBackOnNextStageRemove(HideIndicator);
        return PointerEffector = GetAsSceneObject.GetOrAdd<PointerEffector>();
    }

    public void ShowPointerWorld() => ShowPointer(isWorld: true);
    public void ShowPointerLocal() => ShowPointer(isWorld: false);
    public void AddGloveEffector() => PulseEffector = GetAsSceneObject.GetOrAdd<PulseUpEffector>();

    public void ShowGlove()
    {
        if (GetAsSceneObject.Get<UIOverlaySubTransportableCount>() is not { } icon)
        {
            Logger.LogError(GetAsSceneObject.Name, "is no bubble and can't pulse");
            return;
        }
        // The old pulse has to go first. Otherwise GetOrAdd could return the same effector, whose
        // existing tween would keep its target and scale.
        HideIndicator();
        AddGloveEffector();
        // The effector sits on the element's own object, but what swells, to 1.3 times its size,
        // is the icon's highlight target.
        PulseEffector!.SetScaleTo(PulseScale).SetActivePulseUp(true, icon.HighlightTarget, destroyOnEnd: false);
    }

    public void HideIndicator()
    {
        StopPulse();
        // The manager hides whatever pointer is shown, so an element whose effector is gone must
        // not ask for it; the pointer may be on another target by now.
        if (PointerEffector.IsAlive()) TutorialPointerManager.Current?.Hide();
    }

    public void RemoveUITutorialComponent()
    {
        TutorialPointerManager.Current?.Hide();
        // Hiding has already removed an effector with IsDestroyOnHide; this takes care of one
        // without it.
        if (PointerEffector.IsAlive()) PointerEffector.Remove();
    }

    /// <summary>
    /// Throws when there is no Instance or when its object is of another type, so the caller must
    /// know what kind of target it holds.
    /// </summary>
    private T As<T>() => (T)Instance!.GetObject();

    private void StopPulse()
    {
        // The target is null on purpose: with a living one SetActivePulseUp wouldn't reach the
        // branch that ends the pulse.
        if (PulseEffector.IsAlive()) PulseEffector.SetActivePulseUp(false, null, destroyOnEnd: true);
    }

    private void ShowPointer(bool isWorld)
    {
        StopPulse();
        var effector = AddPointerEffector(_pointer.Type, _pointer.Anchor, _pointer.Offset);
        effector.SetPointer(_pointer.Anchor, isWorld, isDestroyOnHide: true);
        // The offset has to be set before Show, which places the pointer at once and reads it
        // through ElementOffset.
        effector.Offset = _pointer.Offset;
        TutorialPointerManager.Current?.Show(_pointer.Type, effector);
    }

    private void Arm(Action handler)
    {
        // Without a button nothing is armed or registered; the error in the log is the only sign.
        if (ChosenButton is not { } button)
        {
            Logger.LogError(GetAsSceneObject.Name, "has no button component!");
            return;
        }
        (button.Enabled, GetAsSceneObject.Tag) = (true, ArmedTag);
        Listen(handler);
    }

    private void Listen(Action handler)
    {
        foreach (var click in Clicks)
        {
            // Removing first keeps the handler in the signal once. Armed twice without this, one
            // click would move the tutorial on by two states.
            click.Remove(handler);
            click.Add(handler);
        }
        TutorialTrigger.UndoWithModule(() => Disarm(handler));
    }

    /// <summary>
    /// Serves both as the undo of the module and as the end of a click, so it must cope with a
    /// handler that is already gone.
    /// </summary>
    private void Disarm(Action handler)
    {
        (_ignoreNextStage, OnBtnClickCallback, GetAsSceneObject.Tag) = (false, null, RestingTag);
        foreach (var click in Clicks) click.Remove(handler);
    }

    private void RunCallback()
    {
        HideIndicator();
        (var callback, OnBtnClickCallback) = (OnBtnClickCallback, null);
        // The field is emptied before the call, so a click raised from within the callback doesn't
        // run it again.
        callback?.Invoke();
    }

    private void OnBtnEntityClick()
    {
        RunCallback();
        // The flag has to be read before Disarm sets it back to false.
        if (!_ignoreNextStage) TutorialExecutionManager.NextState();
        Disarm(OnBtnEntityClick);
    }

    /// <summary>
    /// Takes away only the indicator, the tag and itself. It neither runs OnBtnClickCallback nor
    /// moves the tutorial on.
    /// </summary>
    private void OnBtnEntityClickRemoveHighlight()
    {
        HideIndicator();
        (_ignoreNextStage, GetAsSceneObject.Tag) = (false, RestingTag);
        foreach (var click in Clicks) click.Remove(OnBtnEntityClickRemoveHighlight);
    }

    private void OnRayEntityClick()
    {
        RunCallback();
        TutorialExecutionManager.NextState();
    }

    /// <summary>
    /// Stays hooked after a click, unlike the armed handlers, until the module is undone. It
    /// doesn't run OnBtnClickCallback.
    /// </summary>
    private void OnButtonClick()
    {
        HideIndicator();
        RemoveUITutorialComponent();
        TutorialExecutionManager.NextState();
    }
}
