using Client.Cameras;
using Client.Interface.Tooltips;
using Client.Overlays.Elements;
using Client.Routes;
using Client.Sounds;
using Client.Tutorial;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Sounds;

namespace Client.Overlays.Buttons;

/// <summary>Offers a booster over what is selected: a key that opens its durations and prices, or the time that it still runs.</summary>
public sealed partial class UIOverlayGenericBooster : Component, IFloatingKey
{
    public Floating Floating = null!;
    public Label TitleText = null!;
    public GenericTextProvider Tooltip = null!;

    /// <summary>The list of prices.</summary>
    public SceneObject ElementsParentGo = null!;

    /// <summary>Its plate, which would be empty while the booster runs.</summary>
    public SceneObject ElementsPlate = null!;
    public SceneObject BoostActiveParent = null!;
    public Label BoostTimeLeftText = null!;
    public ParticleSystem ParticleSystem = null!;
    public UIOverlayBoosterToggle BoosterToggle = null!;
    public UIIAPElementTimed[] IAPElements = [];

    /// <summary>The list was last opened, not closed.</summary>
    public bool LastState;

    public Action? DoRefresh, DoReset;

    /// <summary>Runs once.</summary>
    public Action? OnShow;

    private Metronome _looks = new(0.3f);
    private Vector3 _seenAt;

    private Func<bool>? _isBoostActiveFunc;
    private Func<string?>? _timeLeftFunc;
    private Func<string>? _titleTextFunc, _tooltipTextFunc;

    public FloatingOverlayFlags OverlayFlag => Floating.OverlayFlag;
    public bool IsVisible => Object.ActiveSelf;

    [NotAuthored]
    public bool IsPending
    {
        get => Array.Exists(IAPElements, static key => key.IsPending);
        set
        {
            foreach (var key in IAPElements) key.IsPending = value;
        }
    }

    private bool IsBoostActive => _isBoostActiveFunc?.Invoke() == true;

    public void SetData(
        BoosterDataElements[] data, Func<bool> isBoostActive, Func<string?>? timeLeft, Func<string>? titleTextFunc, Func<string>? tooltipTextFunc)
    {
        (_isBoostActiveFunc, _timeLeftFunc, _titleTextFunc, _tooltipTextFunc) = (isBoostActive, timeLeft, titleTextFunc, tooltipTextFunc);
        DoRefresh = () =>
        {
            RefreshElements(data);
            ShowWhetherActive();
        };
        DoReset = () =>
        {
            ResetData(data);
            ShowWhetherActive();
        };
        DoReset();
        DoRefresh();
        UpdateTextContent();
    }

    public void Refresh() => DoRefresh?.Invoke();
    public void ResetData() => DoReset?.Invoke();

    public void ResetData(BoosterDataElements[] data)
    {
        for (var i = 0; i < IAPElements.Length; i++)
        {
            var isOffered = i < data.Length && !IsBoostActive;
            if (isOffered) IAPElements[i].SetElement(data[i].Action, data[i].Cost());
            IAPElements[i].Toggle(isOffered);
        }
    }

    public void RefreshElements(BoosterDataElements[] data)
    {
        if (IsBoostActive) return;
        foreach (var (key, option) in IAPElements.Zip(data))
        {
            key.UpdateCost(option.Cost());
            key.UpdateTime(option.Length);
        }
    }

    /// <param name="target">The part that the keys stand on.</param>
    /// <param name="singleBooster">Its list is as the player left it; otherwise it's closed.</param>
    public void Show(UIOverlaySubElementBase target, bool singleBooster = false)
    {
        if (Floating.IsIgnored) return;

        (var listener, OnShow) = (OnShow, null);
        listener?.Invoke();
        var isNew = !IsVisible || Floating.Target != target.Object;
        Floating.Target = target.Object;
        UpdatePosition();
        ElementsParentGo.SetActive(singleBooster && LastState);
        Object.SetActive(true);
        // with a route the view is just moving to show both ends
        if (isNew && ElementsParentGo.ActiveSelf && UIRouteCreatorPanel.Current?.Route is null) BringPricesIntoView();
    }

    /// <summary>True while the keys stand there and one of the prices waits for the second click, which new data would take back.</summary>
    public bool IsAskingAt(UIOverlaySubElementBase target) =>
        Floating.Target == target.Object && Array.Exists(IAPElements, static key => key.FirstTapDone);

    public void Hide() => Floating.Hide();
    public void UpdatePosition() => Floating.UpdatePosition();
    public void HandleScaling(float relativeZoom) => Floating.HandleScaling(relativeZoom);

    public void ToggleElements(bool state, bool force = false, bool playSound = false)
    {
        if (state == LastState && !force) return;
        if (playSound) AudioManager.Current?.PlayOneShot(state ? UIAudioTypes.OpenVar1 : UIAudioTypes.CloseVar1);
        LastState = state;
        ElementsParentGo.SetActive(state);
    }

    public void TapToggleElements()
    {
        ToggleElements(!LastState, playSound: true);
        if (LastState) BringPricesIntoView();
    }

    public void TapToggleElementsBooster() => ToggleInsteadOf(UIOverlayManager.Instance.AllBooster);
    public void TapToggleElementsAllBooster() => ToggleInsteadOf(UIOverlayManager.Instance.Booster);

    /// <summary>A shower of the cargo that was bought.</summary>
    public void Emit(Parameters.TransportableInfo data, int count) => ParticleSystem.Emit(count, data.GetObjectInfo()?.IconAndBackgroundSprite);

    public void AssignToEntityDb()
    {
        TutorialTrigger.EntityDatabase.AddEntityToDb(Object.Name, BoosterToggle, forceAdd: true);
        for (var i = 0; i < IAPElements.Length; i++) TutorialTrigger.EntityDatabase.AddEntityToDb($"{Object.Name}_{i}", IAPElements[i], forceAdd: true);
    }

    protected override void OnEnabled()
    {
        LastState = ElementsParentGo.ActiveSelf;
        if (TutorialTrigger.IsActive && OverlayFlag == FloatingOverlayFlags.Booster) ElementsParentGo.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_looks.Advance()) CloseWhatIsCovered();
        if (!BoostActiveParent.ActiveSelf) return;
        // it may run out while the player looks
        if (IsBoostActive) BoostTimeLeftText.Text = _timeLeftFunc?.Invoke() ?? "";
        else
        {
            ResetData();
            Refresh();
        }
    }

    protected override void OnLanguageChanged() => UpdateTextContent();

    private void BringPricesIntoView() =>
        PlayerView.Current?.Visit(ElementsPlate.Get<UiRect>()!, UIRouteCreatorPanel.Current?.Route is null ? FreeView.ForPrices : FreeView.ForPricesOverTray);

    /// <summary>The view of a route may leave the list, open as it was left, half behind tray or counters.</summary>
    private void CloseWhatIsCovered()
    {
        if (!ElementsParentGo.ActiveSelf || TutorialTrigger.IsActive || UIRouteCreatorPanel.Current?.Route is null || CameraScript.Current is not { } view) return;

        var hasRested = _seenAt == view.Object.Position && Vector3.Distance(_seenAt, view.SupposedPosition) < 0.1f;
        _seenAt = view.Object.Position;
        if (hasRested && PlayerView.Current?.Shows(ElementsPlate.Get<UiRect>()!, FreeView.OverTray) == false) ToggleElements(false);
    }

    private void ToggleInsteadOf(UIOverlayGenericBooster other)
    {
        TapToggleElements();
        if (other.ElementsParentGo.ActiveSelf) other.ToggleElements(false, force: true);
    }

    private void ShowWhetherActive()
    {
        BoostActiveParent.SetActive(IsBoostActive);
        ElementsPlate.SetActive(!IsBoostActive);
    }

    private void UpdateTextContent()
    {
        if (_titleTextFunc is not null) TitleText.Text = _titleTextFunc();
        if (_tooltipTextFunc is not null) Tooltip.Text = _tooltipTextFunc();
    }

    /// <summary>One duration on offer.</summary>
    /// <param name="Length">How long it runs.</param>
    /// <param name="Cost">Notes.</param>
    /// <param name="Action">Buys it.</param>
    public readonly record struct BoosterDataElements(QelTimespan Length, Func<int> Cost, Action Action);
}
