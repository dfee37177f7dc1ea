/*
 * Wraps a round key whose picture, opacity and action are set anew for each cell. The click is
 * bound once, to OnClick, which runs whatever action the last Set stored.
 */
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.LiveEvents.Objectives;

/// <summary>A picture in the tooltip of an objective, which leads to its thing.</summary>
public sealed class UITooltipGridClickableElement : Component
{
    public Image Icon = null!;
    public UiGroup CanvasGroup = null!;

    private Action? _doClick;

    public static UITooltipGridClickableElement Create(Spot parent)
    {
        var key = RoundKey.Create(parent, "white");
        var element = new UITooltipGridClickableElement { Icon = key.Picture, CanvasGroup = key.Object.Add<UiGroup>() };
        key.Clicked.Bind(element.OnClick);
        return key.Object.Add(element);
    }

    /// <summary>
    /// The state changes only the opacity. A dimmed key still runs its action, and that is how a
    /// NotActive cell can explain itself.
    /// </summary>
    public void Set(UIEventObjectiveTooltip.GridData.State state, Sprite? sprite, Action? onClick)
    {
        CanvasGroup.Alpha = state == UIEventObjectiveTooltip.GridData.State.Normal ? 1 : 0.5f;
        (Icon.Sprite, Icon.KeepsAspect, _doClick) = (sprite, true, onClick);
    }

    /// <summary>
    /// The click is reported after the action, even when there is none.
    /// </summary>
    public void OnClick()
    {
        _doClick?.Invoke();
        AnalyticsManager.SoloEventSuggestionClicked();
    }
}
