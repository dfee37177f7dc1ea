/*
 * Listens for changed texts from creation to destruction, and gives its label the font of the
 * language then and whenever it is enabled.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Spare;

/// <summary>Keeps a text in the letters of the current language.</summary>
public sealed class FontLanguageUpdater : Component
{
    [Optional] public Label? _target;

    /// <summary>
    /// A label that wasn't assigned is looked up on the same object and then kept.
    /// </summary>
    private Label? Target => _target ??= Get<Label>();

    protected override void OnCreated() => Texts.Changed += UpdateLanguageFont;
    protected override void OnDestroyed() => Texts.Changed -= UpdateLanguageFont;
    protected override void OnEnabled() => UpdateLanguageFont();

    private void UpdateLanguageFont()
    {
        if (Target.IsAlive()) LocalizationHelper.UpdateLanguageFont(Target);
    }
}
