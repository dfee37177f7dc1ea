using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Keeps a label in the player's language, until somebody writes another text into it.</summary>
internal sealed class TermLabel : Component
{
    [Optional] public Term? Term;
    public string Written = "";

    public void Show(Term? term)
    {
        Term = term;
        Get<Label>()!.Text = Written = term?.Text ?? "";
    }

    // the template may have been built in another language
    protected override void OnEnabled() => OnLanguageChanged();

    protected override void OnLanguageChanged()
    {
        if (Get<Label>()!.Text == Written) Show(Term);
    }
}
