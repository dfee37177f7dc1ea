/*
 * Puts catalog text and click rules on a Tab widget. Create builds the widget, routes its clicks
 * to Click and adds the component to the widget's own object; LoadTab then picks the design whose
 * text is shown. The _isInteractable field gates clicks and hover, and UpdateBackground turns it
 * into the look: a tab that takes no clicks is drawn as chosen.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>A tab whose words come from the catalog. The one of the shown page takes no clicks.</summary>
public class UITab : Component, IPointerEnter, IPointerExit, IPointerDown
{
    public Tab Look = null!;
    public TabDesignTypes type;

    [Authored] private bool _isInteractable = true;

    public Signal OnClick { get; } = new();
    public Signal OnHover { get; } = new();

    /// <summary>Just before it changes.</summary>
    public Signal<bool> OnToggleInteractacble { get; } = new();

    public Action? OnSelected { get; set; }
    [NotAuthored] public bool IsHighlighted { get; set; }
    public Label Text => Look.Caption;

    [NotAuthored]
    public bool IsInteractable
    {
        get => _isInteractable;
        // An equal value isn't filtered out, so setting true on a tab that is already true still
        // raises the signal and redraws. Turning it off also ends the hover, after which
        // OnPointerExit returns early.
        set
        {
            OnToggleInteractacble.Raise(value);
            _isInteractable = value;
            if (!value) IsHighlighted = false;
            UpdateBackground();
        }
    }

    /// <summary>A tab of any kind: <c>UITab.Create(row, new UITab())</c>.</summary>
    public static T Create<T>(Spot parent, T tab, string sign = "") where T : UITab
    {
        tab.Look = Tab.Create(parent, null, sign);
        tab.Look.Clicked.Bind(tab.Click);
        return tab.Look.Object.Add(tab);
    }

    public void LoadTab(bool interactable, TabDesignTypes designType)
    {
        type = designType;
        ReloadTab(interactable);
    }

    /// <summary>
    /// Writes the field and not the property, so OnToggleInteractacble stays silent and
    /// IsHighlighted keeps its value.
    /// </summary>
    public virtual void ReloadTab(bool interactable)
    {
        _isInteractable = interactable;
        WriteLabel();
        UpdateBackground();
    }

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);
    public void ResizeTab(float height) => this.High(height);

    public virtual void OnPointerEnter(PointerEvent e)
    {
        // The second test makes OnHover fire once per stay: it can't fire again until an exit or a
        // switch to not interactable clears the flag.
        if (!_isInteractable || IsHighlighted) return;
        VisualsHighlighted();
        IsHighlighted = true;
        OnHover.Raise();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        if (!IsHighlighted) return;
        IsHighlighted = false;
        UpdateBackground();
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (_isInteractable) VisualsPressed();
    }

    protected virtual void UpdateFonts() => LocalizationHelper.UpdateLanguageFont(Text);

    protected virtual void UpdateBackground()
    {
        if (_isInteractable) NormalizeVisuals();
        else VisualsDisabled();
    }

    protected virtual void NormalizeVisuals() => Look.IsChosen = false;
    protected virtual void VisualsDisabled() => Look.IsChosen = true;

    /// <summary>Serves kinds that show more: the look follows the pointer by itself.</summary>
    protected virtual void VisualsHighlighted() { }

    /// <inheritdoc cref="VisualsHighlighted"/>
    protected virtual void VisualsPressed() { }

    protected override void OnLanguageChanged()
    {
        WriteLabel();
        UpdateFonts();
    }

    private void WriteLabel() => Text.Text = AssetManager.Instance.Graphic.TabDesigns.GetTabLocalization(type);

    /// <summary>
    /// Both tellings follow one check, so an OnClick listener that turns the tab off doesn't stop
    /// OnSelected from running.
    /// </summary>
    private void Click()
    {
        if (!_isInteractable) return;
        OnClick.Raise();
        OnSelected?.Invoke();
    }
}
