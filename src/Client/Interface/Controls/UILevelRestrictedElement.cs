/*
 * Shows on a key whether a feature is locked: grey pictures, a grey tone and a tooltip that names
 * the level. Create gathers the pictures, Set or SetShort binds the feature and its text, and
 * Refresh applies the present state. Nothing here watches the level, so Refresh has to be called
 * when the lock may have changed.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>While a feature is locked its key is grey, and tells from which level on it works.</summary>
public sealed class UILevelRestrictedElement : Component
{
    public UITooltipTarget TooltipTarget = null!;
    public List<UIImageGrayout> GrayoutEffects = [];

    [Authored] private bool _doGrayout, _doHide;
    [Authored] private Tone _openTone;
    private Func<bool>? _restrictedFunc;

    /// <summary>
    /// False until a feature is bound.
    /// </summary>
    public bool IsRestricted => _restrictedFunc?.Invoke() ?? false;
    public bool DoGrayout => _doGrayout;

    /// <summary>Whoever shows the key leaves it out while it is locked.</summary>
    public bool DoHide => _doHide;

    /// <summary>On a key that has all its pictures already.</summary>
    public static UILevelRestrictedElement Create(Spot key, bool doGrayout = true, bool doHide = false)
    {
        var element = new UILevelRestrictedElement { _doGrayout = doGrayout, _doHide = doHide, TooltipTarget = key.Object.Add<UITooltipTarget>() };
        var pictures = key.Object.GetBelow<Image>(evenInactive: true);
        if (key.Object.Get<Key>() is { } look)
        {
            // it has a friendlier grey of its own
            element._openTone = look.Tone;
            // The face is greyed by the key's tone, so it gets no grey effect on top. The tone it
            // has now is kept for the time when it is open.
            pictures.Remove(look.Face);
        }
        element.GrayoutEffects = pictures.ConvertAll(static picture => picture.Object.GetOrAdd<UIImageGrayout>());
        return key.Object.Add(element);
    }

    /// <summary>
    /// The text is put together when the tooltip asks for it, so it follows later changes of name,
    /// level and language.
    /// </summary>
    public void Set(IRestrictedUIElement element) => Bind(element, () =>
        Texts.Format("General/FEATURE_NOT_AVAILABLE_AT_LEVEL_PARAMS01", element.RestrictedName, element.AllowedLevel));

    public void SetShort(IRestrictedUIElement element) =>
        Bind(element, () => Texts.Format("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", element.AllowedLevel));

    public void Refresh()
    {
        // Before a feature is bound the result is null, and key and tooltip stay as they are.
        if (_restrictedFunc?.Invoke() is not { } isRestricted) return;
        RefreshGrayout(isRestricted);
        TooltipTarget.Enabled = isRestricted;
    }

    public void RefreshGrayout(bool isRestricted)
    {
        // Without greying, a locked key keeps its look, but Refresh still enables its tooltip.
        if (!_doGrayout) return;
        Get<Key>()?.Tone = isRestricted ? Tone.Grey : _openTone;
        foreach (var effect in GrayoutEffects) effect.SetState(isRestricted);
    }

    private void Bind(IRestrictedUIElement element, Func<string> text)
    {
        _restrictedFunc = () => element.IsRestricted;
        // Reuses the provider of an earlier binding, so a second Set replaces the text and adds no
        // other component.
        var provider = Object.GetOrAdd<Provider>();
        (provider.TextFunc, TooltipTarget.TextProvider) = (text, provider);
        Refresh();
    }

    /// <summary>
    /// Hands the tooltip whatever TextFunc returns at that moment, or an empty text while there is
    /// none.
    /// </summary>
    public sealed class Provider : TooltipTextProvider
    {
        public Func<string>? TextFunc;

        public override string ProvideText() => TextFunc?.Invoke() ?? "";
    }
}
