using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Interface.Tooltips;

/// <summary>A view of the tooltip manager. It follows its target.</summary>
public partial class UITooltip : Component, IPointerDown, IPointerUp
{
    private const float WidestText = 380;

    [Optional] public Label? TooltipText;

    /// <summary>Stays when it closes.</summary>
    [NotAuthored] public SceneObject? Target;

    /// <summary>Asked in every frame.</summary>
    public Func<string>? UpdateTextFunc;

    private bool _selecting;

    public Action? OnTap { get; set; }

    /// <summary>There is something to click in it, so a resting mouse doesn't open it.</summary>
    public virtual bool HasKeys => false;

    public UiRect RectTransform => field ??= Get<UiRect>()!;
    public UiGroup CanvasGroup => field ??= Get<UiGroup>()!;
    public UIBubbleStack? BubbleStack => field ??= Object.GetFirstBelow<UIBubbleStack>(evenInactive: true);
    public bool Interactable { set => CanvasGroup.Interactable = CanvasGroup.BlocksHits = value; }

    public void Show()
    {
        CanvasGroup.Alpha = 0;
        Object.SetActive(true);
    }

    public void Hide() => Object.SetActive(false);

    /// <summary>Shows the tooltip, which has its content and its place now.</summary>
    public virtual void ShowExtra() => CanvasGroup.Alpha = 1;

    /// <summary>The main text; a long one is broken into lines.</summary>
    public void Write(string text)
    {
        if (TooltipText is not null) Write(TooltipText, text);
    }

    public void UpdateText()
    {
        if (UpdateTextFunc is not null) Write(UpdateTextFunc());
    }

    public void OnTooltipTapped()
    {
        Key.PassOverDoubleClick();
        OnTap?.Invoke();
    }

    public virtual void OnPointerDown(PointerEvent e) => _selecting = e.Button == PointerButton.Primary;

    public virtual void OnPointerUp(PointerEvent e)
    {
        // who slides off has thought better of it
        if (_selecting && RectTransform.Contains(e.Position) && CurrentClick.Counts) OnTooltipTapped();
        _selecting = false;
    }

    protected static void Write(Label label, string text)
    {
        label.Text = text.TrimEnd();
        label.Get<LayoutElement>()?.PreferredWidth = MathF.Min(WidestText, label.PreferredWidth + 1);
    }

    /// <summary>Without words it takes no room.</summary>
    protected static void WriteOrHide(Label label, string? text)
    {
        label.Object.SetActive(!string.IsNullOrEmpty(text));
        Write(label, text ?? "");
    }

    protected virtual void LocalizationManager_OnLocalizeEvent()
    {
        if (TooltipText is null) return;
        TooltipText.Text = "";
        LocalizationHelper.UpdateLanguageFont(TooltipText);
    }

    protected override void OnLanguageChanged() => LocalizationManager_OnLocalizeEvent();

    protected override void OnEnabled()
    {
        LocalizationManager_OnLocalizeEvent();
        StartRoutine(ShowRoutine());
    }

    protected override void OnFrame()
    {
        if (Target.IsAlive()) UpdateText();
    }

    protected override void OnAfterWorld()
    {
        if (!Target.IsAlive()) return;
        UpdatePosition();
        BubbleStack?.UpdateAnchoring();
    }

    private IEnumerator<Wait?> ShowRoutine()
    {
        yield return Wait.EndOfFrame;
        ShowExtra();
    }
}
