using Engine.Scenes;
using Simulation.Localization;

namespace Client.Spare;

/// <summary>Stands on a control that leads to one language.</summary>
public sealed class LanguageChange : Component
{
    public string languageKey = "";

    public void ChangeLanguage() => Texts.Language = languageKey;
}
