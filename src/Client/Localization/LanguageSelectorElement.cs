/*
 * Holds one language of the list and reports a tap with that language. Set has to run first: until
 * then Language is empty and OnElementTapped ignores the tap.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Localization;

/// <summary>A row of the list of languages.</summary>
public sealed class LanguageSelectorElement : Component
{
    public Label LanguageName = null!;

    /// <summary>The mark of the chosen row.</summary>
    public SceneObject SelectedGo = null!;

    private Action<string>? _onSelected;

    public string Language { get; private set; } = "";

    public void Set(string language, string localizedLanguage, Action<string>? onSelected)
    {
        (Language, _onSelected) = (language, onSelected);
        LanguageName.Text = localizedLanguage;
    }

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    public void SetSelected(bool isSelected) => SelectedGo.SetActive(isSelected);
    /// <summary>
    /// Lets a list give the same chosen language to all its rows, each of which finds out for
    /// itself whether it is meant. The comparison is exact, so "en" doesn't match "EN".
    /// </summary>
    public void SetSelected(string selectedLanguage) => SetSelected(Language == selectedLanguage);

    /// <summary>Answers the row's button.</summary>
    public void OnElementTapped()
    {
        if (Language.Length > 0) _onSelected?.Invoke(Language);
    }
}
