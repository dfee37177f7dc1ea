/*
 * Gives a list item that shows a vehicle its common behaviour: level, picture and fuel, the
 * selection mark and the back key. SetItemData binds a row and stores two closures over it,
 * through which the timer and the overloads without a row reach the current one. UpdateSelection
 * reads the row's IsSelected and calls Select or Deselect, which enter the item with the back
 * button manager or take it out. Going back invokes DoClearSelection and leaves the row's own
 * state to that callback.
 */
using Client.Flows;
using Client.Hud;
using Client.Interface.Lists;
using Client.Interface.Navigation;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Localization;

namespace Client.Garage;

/// <summary>A vehicle in a list. While it's the selected one, the back key clears the selection.</summary>
public abstract partial class UILoopListItemVehicleBase : UILoopListItem<UIVehicleData>, IBackButtonHandler
{
    private const float SecondsBetweenUpdates = 1;

    public GameState GameUIState;
    public Button Button = null!;
    public SceneObject SelectedGo = null!;
    public Label LevelText = null!;
    public Image IconImage = null!;
    public Slider FuelBarSlider = null!;
    public Label FuelBarText = null!;

    // set by the list
    public Action? DoClearSelection;
    public Action<UIVehicleData, UILoopListItemVehicleBase>? DoContextMenu;
    public Action<UILoopListItemVehicleBase>? OnTapped;
    public Action? RemoveContextMenu;

    // set with each row
    public Action? DoRefresh;
    public Action<bool>? DoSelectionUpdate;

    private Metronome _updateTimer = new(SecondsBetweenUpdates);

    public UIVehicleData? Data { get; protected set; }
    /// <summary>
    /// Comes from the bound row, not from the index given to SetItemData. Without a row it is -2,
    /// which matches no position from 0 up.
    /// </summary>
    public int Index => Data?.Index ?? -2;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => false;
    public bool IsMenu => true;

    public ref GameState GameState
    {
        get
        {
            // Both values are worked out anew on each read, since the route and the manager panel
            // can change while the item handles the back key.
            GameUIState.GrayoutWorld = Data?.Route is not null;
            GameUIState.VisibleUI = ResourceUIHandler.Current is { IsManagerPanelActive: true } ? HUDFlags.RightPanel : HUDFlags.Resources;
            return ref GameUIState;
        }
    }

    public override void InitItem(UIVehicleData item) { }

    public override void SetItemData(UIVehicleData item, int index)
    {
        Data = item;
        // Replaced with each bind, so a reused item acts on the row it shows now and not on the
        // one before.
        DoSelectionUpdate = visualize => UpdateSelection(item, visualize);
        DoRefresh = () => Refresh(item);
        Refresh(item);
        UpdateFonts();
        // This sets the mark without calling Select, so binding a selected row again doesn't
        // register the item or open its menu.
        ShowSelection(item);
    }

    public void Refresh(UIVehicleData item)
    {
        // An empty row leaves the former texts standing; the derived classes hide the card that
        // holds them.
        if (item.Data is not { } vehicle) return;

        LevelText.Text = LocalizationHelper.FormatInt(vehicle.Level);
        IconImage.Sprite = vehicle.GetSprite();
        FuelBarSlider.Value = vehicle.GetRelativeFuel();
        FuelBarText.Text = VehicleFigures.GetFuelText(vehicle);
    }

    public void Refresh()
    {
        DoRefresh?.Invoke();
        UIGaragePanel.Current?.UpdateButtons();
    }

    public void UpdateSelection(bool visualize) => DoSelectionUpdate?.Invoke(visualize);

    public virtual void UpdateSelection(UIVehicleData item, bool visualize)
    {
        ShowSelection(item);
        if (item.IsSelected) Select(visualize);
        else Deselect(visualize);
    }

    public virtual void OnItemTapped() => OnTapped?.Invoke(this);
    public virtual void Select(bool visualize) => Register(visualize);
    public virtual void Deselect(bool visualize) => Unregister(visualize);

    public void NavigateBack(bool visualize = true) => DoClearSelection?.Invoke();
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    protected virtual void UpdateFonts()
    {
        LocalizationHelper.UpdateLanguageFont(LevelText);
        LocalizationHelper.UpdateLanguageFont(FuelBarText);
    }

    /// <summary>Tanks run down while their vehicles drive.</summary>
    protected virtual void OnSecond() => DoRefresh?.Invoke();

    protected override void OnFrame()
    {
        if (_updateTimer.Advance()) OnSecond();
    }

    protected override void OnLanguageChanged()
    {
        // SetItemData is virtual, so this also rewrites the texts that a derived class adds.
        if (Data is not null) SetItemData(Data, Index);
    }

    private void ShowSelection(UIVehicleData item) => SelectedGo.SetActive(item is { IsSelected: true, Data: not null });
}
